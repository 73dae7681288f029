import { pageNumber } from '@/foundation/pageNumber';
import type { PageEntry } from '@/foundation/records/page';

/** Pages that follow one another in the same section. */
export type SectionEntry = { section: string; pages: [PageEntry, ...PageEntry[]] };

export function findSections(pages: readonly PageEntry[], showInlays: boolean): SectionEntry[] {
  const sections: SectionEntry[] = [];
  for (const page of pages) {
    const { section, isInlay } = page;
    if (!section || (isInlay && !showInlays)) continue;
    const last = sections.at(-1);
    if (last?.section === section) last.pages.push(page);
    else sections.push({ section, pages: [page] });
  }
  return sections;
}

const encloses = ({ pages }: SectionEntry, number: number) =>
  pageNumber(pages[0].page) <= number && number <= pageNumber(pages.at(-1)?.page);

/** The section of a page, -1 when it has none. Page numbers may come twice: they count only for pages outside of all. */
export function findSectionOf(sections: readonly SectionEntry[], page: PageEntry | undefined): number {
  if (!page) return -1;
  const own = sections.findIndex(({ pages }) => pages.includes(page));
  if (own >= 0) return own;
  const enclosing = sections.findIndex((entry) => encloses(entry, pageNumber(page.page)));
  return enclosing >= 0 ? enclosing : sections.findIndex(({ section }) => section === page.section);
}
