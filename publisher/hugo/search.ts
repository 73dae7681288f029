/*
 * Answers the Hugo server's searches and writes its list of top articles. A search passes the
 * app's query to the shared archive search and reshapes the hits, adding the documents of the
 * pages they stand on. The top list needs no query: it takes fixed places from the newest issue of
 * the first edition.
 */
import { searchArchive } from '../archiveSearch';
import { escapeXml } from '../http/escapeXml';
import { itemId } from '../ids';
import type { Newsroom } from '../newsroom';
import { pageDoc } from './editions';

/** A block of hits with the documents of their pages; `offset` counts from 1. */
export function hugoHits(newsroom: Newsroom, { origin, searchParams: query }: URL, from: string, to: string) {
  // Numbers that belong to no edition of the newsroom, such as the group's 999, drop out of the
  // filter below.
  const wanted = query.getAll('editionDefId');
  // The archive search counts its offset from 0: 11 becomes 10, while 1, 0 or no offset give 0.
  const { total, hits } = searchArchive(newsroom, {
    word: query.get('query') ?? '',
    editions: newsroom.editions.filter(({ number }) => wanted.includes(String(number))),
    from,
    to,
    offset: Math.max(Number(query.get('offset') ?? 1) - 1, 0),
    limit: Number(query.get('limit') ?? 10),
  });
  const entities = hits.map(({ id, article, page, issue, excerpt }) => ({
    articleId: Number(id),
    editionDefId: issue.edition.number,
    pageDocId: Number(itemId(issue.day, issue.edition.number, page)),
    title: article.title,
    body: excerpt,
    story: article.paragraphs.join(' '),
    department: article.section,
    publicationDate: issue.day,
    pageNumber: page,
  }));
  // Several hits may stand on one page, whose document is sent only once.
  const pages = new Set(entities.map(({ pageDocId }) => String(pageDocId)));
  return {
    count: entities.length,
    total,
    searchResultEntities: entities,
    pageDocs: [...pages].map((page) => pageDoc(page, origin)),
  };
}

/**
 * Places count from 0 in the issue's list of articles. Those beyond the end of a thin issue are
 * left out.
 */
const TOP_ARTICLES = [0, 4, 7, 11, 18];

/** What readers liked best in the newest issue. */
export function topList(newsroom: Newsroom): string {
  const [edition] = newsroom.editions;
  // Days come newest first, so the first is the latest one out. If there is none, the list is
  // written without items.
  const day = edition && newsroom.days(edition, newsroom.firstDay, newsroom.clock.today())[0];
  const issue = edition && day ? newsroom.issue(edition, day) : undefined;
  const items = TOP_ARTICLES.flatMap((place) => issue?.articles[place] ?? []).map(
    ({ id }) =>
      `<item><hugo_plus_edition_id>${issue?.edition.number}</hugo_plus_edition_id>` +
      `<pub_date>${escapeXml(issue?.day ?? '')}</pub_date><article_id>${id}</article_id></item>`,
  );
  return `<toplist>${items.join('\n')}</toplist>`;
}
