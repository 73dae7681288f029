import { useEffect, useState } from 'react';
import { openFailureNote } from '@/download/pages/failureNote';
import type { IssuedEdition } from '@/foundation/records/edition';

/** Those of the files that could not be fetched: a sign that the page is missing stands in their place. */
export function useMissingFiles(
  { publicationDay, name }: Pick<IssuedEdition, 'publicationDay' | 'name'>,
  files: readonly string[],
): readonly string[] {
  const [missing, setMissing] = useState<readonly string[]>([]);
  const wanted = files.join('\n');
  useEffect(() => {
    let isGone = false;
    void openFailureNote(publicationDay, name).then((note) => {
      if (!isGone) setMissing(wanted.split('\n').filter((file) => note.has(file)));
    });
    return () => {
      isGone = true;
    };
  }, [publicationDay, name, wanted]);
  return missing;
}
