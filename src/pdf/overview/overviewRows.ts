import { storedPageNumber } from '@/foundation/pageNumber';
import type { PageEntry } from '@/foundation/records/page';
import { getPageMap, type PageMapEntry, pagesOf } from '../pages/pageMap';

/** The pages as the paper lies open, one row a double page. */
export const buildOverviewRows = (pages: PageEntry[], showInlays: boolean): readonly PageMapEntry[] =>
  getPageMap(showInlays ? pages : pages.filter(({ isInlay }) => !isInlay), true);

/** A supplement counts its pages anew, so their numbers tell no row from another. */
export const rowKey = (row: PageMapEntry): string =>
  pagesOf(row)
    .map(({ id }) => id)
    .join('-');

/**
 * The row that holds the page on show in the reader, negative for an inlay page. Where inlays aren't shown, that of the
 * edition's own page of that number; the first one when there is none.
 */
export function findRow(rows: readonly PageMapEntry[], page: number): number {
  // Pages without a number have this one too.
  if (page === 0) return 0;
  const find = (wanted: number) =>
    rows.findLastIndex((row) => pagesOf(row).some((one) => storedPageNumber(one) === wanted));
  const index = find(page);
  return Math.max(0, index >= 0 ? index : find(Math.abs(page)));
}

/** Two pages stand side by side in the room that the paddings leave. */
export const pageWidth = (room: number, maxPageWidth: number | undefined): number =>
  Math.min(maxPageWidth ?? Number.POSITIVE_INFINITY, Math.floor(room / 2));

/** What the reader takes as `jumpToPage`. */
export const jumpText = ({ page, isInlay }: PageEntry): string => `${page}${isInlay ? '_inlay' : ''}`;
