import type { GridPageConfig } from '@/config/formats/gridPage';
import type { SectionEntry } from '@/store/slices/settingsReducer';

type Choice = {
  pages: GridPageConfig[];
  /** The list to store, where the reader has none that fits the pages. */
  freshList?: SectionEntry[];
};

/** By name, in the order of the document. Of several pages with one name the first counts. */
function namePages(pages: GridPageConfig[]): Map<string, GridPageConfig> {
  const named = new Map<string, GridPageConfig>();
  for (const page of pages) if (page.name && !named.has(page.name)) named.set(page.name, page);
  return named;
}

/** The pages to swipe through, in the reader's order and without those that the reader has hidden. */
export function choosePages(all: GridPageConfig[], list: SectionEntry[] | undefined): Choice {
  const pages = namePages(all);
  const names = [...pages.keys()];
  const known = new Set(list?.map(({ name }) => name));
  if (!list || list.length !== names.length || !names.every((name) => known.has(name))) {
    const freshList = names.map((name, key) => ({ name, visible: true, key }));
    return { pages: [...pages.values()], freshList };
  }
  const shown = list.filter(({ visible }) => visible).sort((a, b) => a.key - b.key);
  return { pages: shown.flatMap(({ name }) => (name && pages.get(name)) || []) };
}
