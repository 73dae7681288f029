/*
 * Maps the addresses of the Hugo server to the newsroom's data. The handlers for editions, issues,
 * articles and searches are wrapped in a token check, which answers 401 with the reason before the
 * handler runs. An unknown paper, edition or page gives undefined, but a known edition without an
 * issue, or an article that isn't found, gives an empty document. Issues and articles are dated by
 * their issue, lists of editions and covers by the last change of the list.
 */
import type { Backend } from '../backend';
import { identity } from '../config/identity';
import { file, json, refused, xml } from '../http/answers';
import type { Handler, Routes } from '../http/types';
import { pageFile } from '../pageFile';
import { readPictureId } from '../paper/draw/picture';
import { articleDocument, pageZip } from './articles';
import { covers, editionDefs, issueDocument } from './editions';
import { hugoHits, topList } from './search';
import type { HugoTokens } from './tokens';

/** The Hugo server. Its documents want the app's token, its files come without. */
export function hugoRoutes({ newsroom, files }: Backend, tokens: HugoTokens): Routes {
  // Nothing remembers an earlier success, so the token is decrypted and compared again on each
  // request.
  const guarded =
    (handler: Handler): Handler =>
    async (request) => {
      const problem = await tokens.problem(request.headers.authorization);
      return problem ? refused(401, problem) : handler(request);
    };

  return {
    'GET /hugo/editionDefs/:name': guarded(({ params }) =>
      params.name === identity.paper ? json(editionDefs(newsroom), { modified: newsroom.listModified() }) : undefined,
    ),
    'GET /hugo/editions/:edition/:start/cover': guarded(({ params: { edition: id = '', start = '' }, url }) => {
      const edition = newsroom.edition(id);
      // Days are compared as YYYY-MM-DD text. A start before the archive is no error, as the
      // newsroom moves it to the archive's first day.
      const end = url.searchParams.get('endDate') ?? newsroom.clock.today();
      const modified = newsroom.listModified();
      return edition && json(covers(newsroom, edition, start, end, url.origin), { modified });
    }),
    'GET /hugo/editions/:edition/:day': guarded(({ params: { edition: id = '', day = '' }, url }) => {
      // A supplement may also be called by the number of its issue.
      const edition = newsroom.edition(id) ?? newsroom.issueOf(id)?.edition;
      if (!edition) return undefined;
      // Even if the edition was found through an issue's number, the day is still the one in the
      // address.
      const issue = newsroom.issue(edition, day);
      // This answer has no modification date, because there is no issue to take one from.
      if (!issue) return json({ editions: [], pageDocs: [] });
      return json(issueDocument(newsroom, issue, url.origin), { modified: issue.modified });
    }),
    'GET /hugo/editions/:edition/:day/article/:article': guarded(({ params, url }) => {
      const article = newsroom.article(params.article ?? '');
      const { edition, day } = article?.issue ?? {};
      // The article's id alone leads to its issue, so the rest of the address has to agree with
      // it: 20240507101003 is found only under edition 101 and day 2024-05-07. The edition must be
      // given by its number here, not by its id.
      const isAsked = String(edition?.number) === params.edition && day === params.day;
      if (!article || !isAsked) return json({ count: 0, articles: [] });
      return json(articleDocument(article.found, url.origin), { modified: article.issue.modified });
    }),
    'GET /hugo/searchResults': guarded(({ url }) => {
      const today = newsroom.clock.today();
      // Without dates the search covers today alone.
      const from = url.searchParams.get('publicationDateStart') ?? today;
      const to = url.searchParams.get('publicationDateEnd') ?? today;
      return json(hugoHits(newsroom, url, from, to));
    }),
    'GET /hugo/searchResults/publication/:day': guarded(({ params: { day = '' }, url }) =>
      json(hugoHits(newsroom, url, day, day)),
    ),
    'GET /hugo/meistgelesen.xml': () => xml(topList(newsroom), newsroom.listModified()),
    'GET /hugo/files/:page/seite.zip': async ({ params }) => {
      const found = newsroom.page(params.page ?? '');
      if (!found) return undefined;
      const { issue, page } = found;
      // The issue's date moves on when one of its pages is corrected, so a corrected page doesn't
      // come with the old date.
      return file(`${params.page}.zip`, await pageZip(files, issue, page), issue.modified, true);
    },
    'GET /hugo/files/:page/:file': ({ params }) => pageFile(newsroom, files, params.page, params.file),
    'GET /hugo/files/:picture.jpg': async ({ params: { picture = '' } }) =>
      readPictureId(picture) && file(`${picture}.jpg`, await files.picture(picture), newsroom.opened),
  };
}
