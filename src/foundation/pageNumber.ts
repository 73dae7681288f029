import type { PageEntry } from './records/page';

/** The number of a page, which servers give as a number, a text or a printed label. */
export const pageNumber = (page: string | number | undefined): number => Number.parseInt(String(page), 10);

/** How the app remembers a page: by its number, negative for an inlay page, which counts for itself. 0 without one. */
export function storedPageNumber({ page, isInlay }: Pick<PageEntry, 'page' | 'isInlay'>): number {
  const number = pageNumber(page) || 0;
  return isInlay && number > 0 ? -number : number;
}
