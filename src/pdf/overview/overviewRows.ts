import type { PageEntry } from '@/foundation/records/page';
import type { PageState } from '@/store/slices/pageReducer';
import { getPageMap, getPdfPageIndex, type PageMapEntry, pagesOf } from '../pages/pageMap';

/** The pages as the paper lies open, one row a double page. */
export const buildOverviewRows = (pages: PageEntry[], showInlays: boolean): readonly PageMapEntry[] =>
  getPageMap(showInlays ? pages : pages.filter(({ isInlay }) => !isInlay), true);

/** A supplement counts its pages anew, so their numbers tell no row from another. */
export const rowKey = (row: PageMapEntry): string =>
  pagesOf(row)
    .map(({ id }) => id)
    .join('-');

/**
 * The row that holds the page on show in the reader. Where inlays aren't shown, that of the edition's own page of that
 * number; the first one when there is none.
 */
export const findRow = (rows: readonly PageMapEntry[], { curPage, curPageId }: PageState): number =>
  getPdfPageIndex(rows, Math.abs(curPage), curPageId);

/** Two pages stand side by side in the room that the paddings leave. */
export const pageWidth = (room: number, maxPageWidth: number | undefined): number =>
  Math.min(maxPageWidth ?? Number.POSITIVE_INFINITY, Math.floor(room / 2));
