import { useState } from 'react';
import { useCurrentEdition } from '@/config/accessors/currentEdition';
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

/** The same for the main edition on the day that is on show. */
export function useCurrentPages(): PageEntry[] | undefined {
  const [pages] = usePages(useCurrentEdition());
  return pages;
}
