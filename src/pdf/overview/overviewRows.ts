import type { PageEntry } from '@/foundation/records/page';
import { getPageMap, type PageMapEntry, pagesOf } from '../pages/pageMap';
import { pageNumber } from '../pages/pageNumber';

/** The pages as the paper lies open, one row a double page. */
export const buildOverviewRows = (pages: PageEntry[], showInlays: boolean): readonly PageMapEntry[] =>
  getPageMap(showInlays ? pages : pages.filter(({ isInlay }) => !isInlay), true);

/** A supplement counts its pages anew, so their numbers tell no row from another. */
export const rowKey = (row: PageMapEntry): string =>
  pagesOf(row)
    .map(({ id }) => id)
    .join('-');

/** The row that holds the page on show in the reader; the first one when there is none. */
export const findRow = (rows: readonly PageMapEntry[], page: number): number =>
  Math.max(
    0,
    rows.findLastIndex((row) => pagesOf(row).some((entry) => !entry.isInlay && pageNumber(entry.page) === page)),
  );

/** Two pages stand side by side in the room that the paddings leave. */
export const pageWidth = (room: number, maxPageWidth: number | undefined): number =>
  Math.min(maxPageWidth ?? Number.POSITIVE_INFINITY, Math.floor(room / 2));

/** What the reader takes as `jumpToPage`. */
export const jumpText = ({ page, isInlay }: PageEntry): string => `${page}${isInlay ? '_inlay' : ''}`;
