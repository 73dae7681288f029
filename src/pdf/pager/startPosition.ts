import type { PageEntry } from '@/foundation/records/page';
import type { EditionLoadState } from '@/store/slices/editionlist';
import { getPdfPageIndex, mainPageOf, type PageMap, type PageMapEntry, pagesOf } from '../pages/pageMap';

export type Start = {
  /** The page where the reader was; negative for an inlay page. */
  pageno: number | undefined;
  askedPage?: EditionLoadState['askedPage'];
  /** The page that the route asks for; 0 for none. */
  startPage: number;
  startPageId?: PageEntry['id'];
};

/** Where the reader opens: the page asked for, else the one where the reader was. The first page gives way to both. */
export const chooseStartIndex = (pageMap: PageMap, { pageno, askedPage, startPage, startPageId }: Start): number =>
  getPdfPageIndex(pageMap, startPage, startPageId) || getPdfPageIndex(pageMap, pageno, askedPage?.id);

/**
 * Where the pages of an entry stand in another map, for instance after the device was turned. A corrected page may have
 * another id. An inlay that is gone leaves the reader at the edition's own page of that number.
 */
export function findSamePlace(pageMap: PageMap, entry: PageMapEntry | undefined): number {
  const page = mainPageOf(entry);
  if (!page) return 0;
  for (const field of ['id', 'page'] as const) {
    const isSame = (other: PageEntry) => other[field] === page[field] && isOfSameEdition(other, page);
    const index = pageMap.findIndex((other) => pagesOf(other).some(isSame));
    if (index >= 0) return index;
  }
  return getPdfPageIndex(pageMap, page.page);
}

const isOfSameEdition = (one: PageEntry, other: PageEntry): boolean =>
  one.edition === other.edition && one.pubday === other.pubday && Boolean(one.isInlay) === Boolean(other.isInlay);

/** The positions whose pages are drawn. The ends of the edition are neighbours too. */
export function isNeighbour(index: number, current: number, count: number, length: number): boolean {
  const distance = Math.abs(index - current);
  return Math.min(distance, length - distance) <= count;
}

/** How many neighbours on each side are drawn ahead. */
export function getNeighborCount(configured: number | 'all' | undefined): number {
  return configured === 'all' ? 2 : Math.min(configured ?? 1, 2);
}
