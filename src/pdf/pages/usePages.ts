import { useState } from 'react';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';
import { useAppSelector } from '@/store/hooks';
import { createReadingPages } from './readingPages';

type Issue = Pick<IssuedEdition, 'uuid' | 'name' | 'publicationDay'>;

/** The pages of an edition in reading order, with its inlays; nothing until they are known. */
export function usePages(edition: Issue | undefined): [PageEntry[] | undefined] {
  const [select] = useState(createReadingPages);
  return [useAppSelector((state) => select(state, edition))];
}
