import type { SectionGroup } from '@/article/sections/sectionGroup';
import { deepEqual } from '@/foundation/deepEqual';

/** An article that goes on over several pages of its section stands there once. */
export const dropRepeats = (sections: SectionGroup[]): SectionGroup[] =>
  sections.map(({ title, article }) => {
    const first = article[0]?.page;
    const isNew = (entry: (typeof article)[number], index: number) =>
      entry.page === first || article.findIndex(({ uuid }) => uuid === entry.uuid) === index;
    return { title, article: article.filter(isNew) };
  });

/** While an edition is loaded anew, its pages come and go: a list that only lacks some sections replaces none. */
export function keepSections(held: SectionGroup[] | undefined, next: SectionGroup[]): SectionGroup[] {
  const isKnown = (section: SectionGroup) => held?.some((known) => deepEqual(known, section));
  return held && next.every(isKnown) ? held : next;
}
