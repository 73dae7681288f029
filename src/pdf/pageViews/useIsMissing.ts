import { useEffect, useState } from 'react';
import { openFailureNote } from '@/download/pages/failureNote';
import { type Issue, issueOf } from '@/foundation/issueOf';
import type { PageEntry } from '@/foundation/records/page';
import { getPageFile } from '../pages/pageFiles';

/** Whether a page could not be fetched: a sign that it is missing stands in its place. */
export function useIsMissing(page: PageEntry | undefined, edition: Issue): boolean {
  const { name, publicationDay } = issueOf(page ?? {}, edition);
  const file = page && getPageFile(edition, page);
  const [missing, setMissing] = useState<string>();
  useEffect(() => {
    if (!file) return;
    let isGone = false;
    void openFailureNote(publicationDay, name).then((note) => {
      if (!isGone) setMissing(note.has(file) ? file : undefined);
    });
    return () => {
      isGone = true;
    };
  }, [publicationDay, name, file]);
  return file !== undefined && missing === file;
}
