/*
 * Joins the areas of a page with article titles that are delivered apart from it, and returns a
 * new page instead of changing the given one.
 */
import { type Issue, issueOf } from '@/foundation/issueOf';
import type { ArticleTitle } from '@/foundation/records/article';
import type { PageBox, PageEntry } from '@/foundation/records/page';
import { locale } from '@/foundation/texts/locale';

/** The areas of a page with the titles of their articles. An area that leads nowhere is left out. */
export function mergeTitles(page: PageEntry, titles: readonly ArticleTitle[] | undefined, edition: Issue): PageEntry {
  if (!titles) return page;
  const { name, publicationDay } = issueOf(page, edition);
  const merge = (box: PageBox): PageBox[] => {
    if (box.uuid === '' || box.type !== 'AR') return [box];
    const entry = titles.find(({ uuid }) => uuid === box.uuid);
    // An entry needs at least one of its two titles; an area without an entry needs a url of its
    // own.
    if (entry ? !entry.title && !entry.shortTitle : !('url' in box && box.url)) return [];
    const notitle = locale('article.notitle');
    const { title, shortTitle } = entry ?? {};
    // Later values win: the entry overrides the area, and page, day and edition override both.
    const merged = {
      ...box,
      ...entry,
      title: title || notitle,
      shortTitle: shortTitle || notitle,
      page: page.page,
      pubday: publicationDay,
      edition: name,
    };
    return [merged];
  };
  return { ...page, boxlist: page.boxlist?.flatMap(merge) };
}
