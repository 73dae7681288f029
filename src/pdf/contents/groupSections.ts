/*
 * Builds the section list in one pass over the pages, collecting the article boxes of each and
 * adding their titles, page and issue. Only the latest group is compared, so page order decides
 * where a group ends.
 */
import type { SectionArticle, SectionGroup } from '@/article/sections/sectionGroup';
import { type Issue, issueOf } from '@/foundation/issueOf';
import type { PageEntry } from '@/foundation/records/page';
import type { ContentDataState } from '@/store/slices/contentData';

/**
 * The articles of an edition, page by page, under the names of their sections. A section that goes on behind another one
 * is listed again.
 */
export function groupSections(
  pages: readonly PageEntry[],
  pagelist: ContentDataState['pagelist'],
  edition: Issue,
  isAllowed: (page: PageEntry) => boolean,
): SectionGroup[] {
  const groups: SectionGroup[] = [];
  for (const page of pages) {
    const titles = pagelist[page.id]?.titles;
    const issue = issueOf(page, edition);
    const article = (page.boxlist ?? []).flatMap((box): SectionArticle[] => {
      const { type, uuid } = box;
      if (type !== 'AR' || !uuid) return [];
      // Spread last, so the page and issue given here win over fields of the same name in the box
      // or its title.
      const own = {
        uuid,
        page: page.page,
        pageId: page.id,
        isInlay: page.isInlay,
        pubday: issue.publicationDay,
        edition: issue.name,
      };
      return [{ ...box, ...titles?.find((title) => title.uuid === uuid), ...own, allowedPage: isAllowed(page) }];
    });
    const last = groups.at(-1);
    if (last && last.title === page.section) last.article.push(...article);
    else groups.push({ title: page.section, article });
  }
  // Empty groups go only now, because they still separate while grouping: the pages A, B without
  // articles, A give two groups of A, not one.
  return groups.filter(({ article }) => article.length > 0);
}
