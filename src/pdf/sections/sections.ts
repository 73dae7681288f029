import type { PageEntry } from '@/foundation/records/page';
import { pageNumber } from '../pages/pageNumber';

/** Pages that follow one another in the same section. */
export type SectionEntry = { section: string; page: PageEntry['page']; lastPage: PageEntry['page'] };

export function findSections(pages: readonly PageEntry[], showInlays: boolean): SectionEntry[] {
  const sections: SectionEntry[] = [];
  for (const { section, page, isInlay } of pages) {
    if (!section || (isInlay && !showInlays)) continue;
    const last = sections.at(-1);
    if (last?.section === section) last.lastPage = page;
    else sections.push({ section, page, lastPage: page });
  }
  return sections;
}

const encloses = (entry: SectionEntry, number: number) =>
  pageNumber(entry.page) <= number && number <= pageNumber(entry.lastPage);

/** The section of a page, -1 when it has none. */
export function findSectionOf(sections: readonly SectionEntry[], page: PageEntry | undefined): number {
  if (!page) return -1;
  const enclosing = sections.findIndex((entry) => encloses(entry, pageNumber(page.page)));
  return enclosing >= 0 ? enclosing : sections.findIndex(({ section }) => section === page.section);
}
