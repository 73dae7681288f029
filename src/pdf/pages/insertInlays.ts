import { pageNumber } from '@/foundation/pageNumber';
import type { EditionRecord, PageEntry } from '@/foundation/records/page';

/** Where an inlay page goes: before the left page of a spread, so that it never tears one apart. */
const placeOf = (page: PageEntry) => {
  const number = pageNumber(page.page);
  return number % 2 === 0 ? number : number + 1;
};

/** The pages of an edition with those of its inlay editions among them. An inlay whose place never comes is left out. */
export function insertInlays(pages: PageEntry[], inlays: readonly EditionRecord[] | undefined): PageEntry[] {
  if (!inlays?.length) return pages;
  const groups = new Map<number, PageEntry[]>();
  for (const { edition, pubday, pages: inlayPages } of inlays) {
    inlayPages.forEach((page, index) => {
      const place = placeOf(page);
      const group = groups.get(place) ?? [];
      group.push({ ...page, isInlay: true, inlayPos: index + 1, edition, pubday });
      groups.set(place, group);
    });
  }
  return pages.filter(Boolean).flatMap((page) => {
    const number = pageNumber(page.page);
    const group = page.isInlay ? undefined : groups.get(number);
    if (!group) return [page];
    groups.delete(number);
    return [...group, page];
  });
}
