import { getPdfPageIndex, mainPageOf, type PageMap, type PageMapEntry, pagesOf } from '../pages/pageMap';

export type Start = {
  /** The page where the reader was; negative for an inlay page. */
  pageno: number | undefined;
  /** The page that was asked for; 0 for none. */
  startPage: number;
};

/** Where the reader opens: the page asked for, else the one where the reader was. The first page gives way to both. */
export function chooseStartIndex(pageMap: PageMap, { pageno, startPage }: Start): number {
  const stored = pageno ? getPdfPageIndex(pageMap, pageno) : 0;
  const wanted = startPage === 0 ? 0 : getPdfPageIndex(pageMap, startPage);
  return wanted || stored;
}

/** Where the pages of an entry stand in another map, for instance after the device was turned. */
export function findSamePlace(pageMap: PageMap, entry: PageMapEntry | undefined): number {
  const page = mainPageOf(entry);
  const index = pageMap.findIndex((other) => pagesOf(other).some(({ id, isInlay }) => id === page?.id && !isInlay));
  return index >= 0 ? index : getPdfPageIndex(pageMap, page?.page);
}

/** The positions whose pages are drawn. The ends of the edition are neighbours too. */
export function isNeighbour(index: number, current: number, count: number, length: number): boolean {
  const distance = Math.abs(index - current);
  return Math.min(distance, length - distance) <= count;
}

/** How many neighbours on each side are drawn ahead. */
export function getNeighborCount(configured: number | 'all' | undefined): number {
  return configured === 'all' ? 2 : Math.min(configured ?? 1, 2);
}
