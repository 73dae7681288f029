import type { PageEntry } from '@/foundation/records/page';
import { getPageMap, type PageMap, pagesOf } from './pageMap';

export type PreviewOptions = { pageCount?: number; sectionList?: string; blur?: number; showArticle?: boolean };

/**
 * Tells for each position whether a reader without access sees it sharply: the first pages of the edition, and single
 * pages of the sections that are open to everybody.
 */
export function findAllowedEntries(pageMap: PageMap, options: PreviewOptions | undefined): boolean[] {
  const sections = options?.sectionList?.split(',').map((name) => name.trim()) ?? [];
  let count = 0;
  return pageMap.map((entry) => {
    count += pagesOf(entry).length;
    const section = entry.isGroup ? undefined : entry.left?.section;
    return count <= (options?.pageCount ?? 0) || (Boolean(section) && sections.includes(section ?? ''));
  });
}

/** The pages that a reader without access sees sharply, for lists of all pages. */
export function findAllowedPages(
  pages: readonly PageEntry[],
  options: PreviewOptions | undefined,
): ReadonlySet<PageEntry> {
  const allowed = findAllowedEntries(getPageMap(pages, false), options);
  return new Set(pages.filter((_, index) => allowed[index]));
}
