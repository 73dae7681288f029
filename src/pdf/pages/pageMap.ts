import { pageNumber } from '@/foundation/pageNumber';
import type { PageEntry } from '@/foundation/records/page';

/** What the reader sees at once: a page alone, or a group with room for two, of which one may be missing. */
export type PageMapEntry = { left?: PageEntry; right?: PageEntry; isGroup: boolean };
export type PageMap = readonly PageMapEntry[];

/** The pages that an entry holds, the left one first. */
export const pagesOf = ({ left, right }: PageMapEntry): PageEntry[] =>
  [left, right].filter((page) => page !== undefined);

/** The page that stands for the entry. */
export const mainPageOf = (entry: PageMapEntry | undefined): PageEntry | undefined => entry?.left ?? entry?.right;

const alone = (page: PageEntry): PageMapEntry => ({ left: page, isGroup: false });

/** As the paper lies open: the first page on the right, the last on the left, inlays and panoramas by themselves. */
function pairPages(pages: readonly PageEntry[]): PageMapEntry[] {
  const map: PageMapEntry[] = [];
  const isPanorama = (page: PageEntry | undefined) => page?.pageType === 'PL';
  for (let index = 0; index < pages.length; index++) {
    const page = pages[index];
    const next = pages[index + 1];
    if (!page) continue;
    if (page.isInlay) map.push({ left: page, isGroup: true });
    else if (index === 0) map.push({ right: page, isGroup: true });
    else if (!next) map.push({ left: page, isGroup: true });
    else if (isPanorama(page) || isPanorama(next)) map.push(alone(page));
    else {
      map.push({ left: page, right: next, isGroup: true });
      index++;
    }
  }
  return map;
}

const singles = new WeakMap<readonly PageEntry[], PageMap>();
const pairs = new WeakMap<readonly PageEntry[], PageMap>();

/** The positions through which the reader swipes. Asked again for the same list, it gives the same map. */
export function getPageMap(pages: readonly PageEntry[], isDouble: boolean): PageMap {
  const known = isDouble ? pairs : singles;
  const map = known.get(pages) ?? (isDouble ? pairPages(pages) : pages.map(alone));
  known.set(pages, map);
  return map;
}

/** Whether an entry holds a page of this number; a negative one means an inlay page. */
export const holdsNumber = (entry: PageMapEntry, wanted: number): boolean =>
  pagesOf(entry).some(({ page, isInlay = false }) => isInlay === wanted < 0 && pageNumber(page) === Math.abs(wanted));

/**
 * Where a page stands: the one with this id, else the first of this number; a negative number means an inlay page. The
 * first position when it is nowhere.
 */
export function getPdfPageIndex(
  pageMap: PageMap | undefined,
  pageNo: string | number | undefined,
  id?: PageEntry['id'],
): number {
  const wanted = pageNumber(pageNo);
  const find = (isWanted: (entry: PageMapEntry) => boolean) => pageMap?.findIndex(isWanted) ?? -1;
  const place = id === undefined ? -1 : find((entry) => pagesOf(entry).some((page) => page.id === id));
  return Math.max(0, place >= 0 ? place : find((entry) => holdsNumber(entry, wanted)));
}
