import { createContext, type ReactNode, useContext } from 'react';
import type { IssuedEdition } from '@/foundation/records/edition';
import type { PageEntry } from '@/foundation/records/page';

export type ReadingEdition = { editionInfo: IssuedEdition; pages: PageEntry[] };

const ReadingEditionContext = createContext<ReadingEdition | undefined>(undefined);

type Props = { readingEdition: ReadingEdition; children: ReactNode };

/** Tells all that is shown of an edition which one it is. */
export const ReadingEditionProvider = ({ readingEdition, children }: Props) => (
  <ReadingEditionContext value={readingEdition}>{children}</ReadingEditionContext>
);

/** The edition being read; nothing outside of the reader. */
export const useReadingEdition = (): ReadingEdition | undefined => useContext(ReadingEditionContext);
