/*
 * Answers the addresses under /fcms with JSON documents, pages and pictures from one newsroom, and
 * passes push requests on to the subscriptions. A GET handler reads the address, looks up
 * editions, an issue or an article, and hands the find to a document builder together with the
 * origin. Where an issue or article is not found, the handler gives undefined, so that the router
 * can try its next route. The POST handlers go through form, which unpacks the request first.
 */
import type { Backend } from '../backend';
import { addDays } from '../clock';
import { file, json, refused } from '../http/answers';
import type { Handler, Routes } from '../http/types';
import { pageFile } from '../pageFile';
import { readPictureId } from '../paper/draw/picture';
import { articleDocument, definitions, issueDocument, issueList, sections } from './documents';
import type { PushSubscriptions } from './pushSubscriptions';
import { fcmsHits } from './search';

/** Forms carry their request as JSON in one field. */
const form =
  (carryOut: (request: Record<string, unknown>) => number): Handler =>
  async (request) => {
    // The body is a URL-encoded form. A missing field and malformed text both end in the catch
    // below.
    const field = new URLSearchParams(await request.text()).get('fWSin');
    try {
      // The number from carryOut goes into the JSON body; the HTTP status stays at the 200 that
      // reply assumes.
      return json({ status: carryOut(JSON.parse(field ?? '')) });
    } catch {
      return refused(400, 'The field fWSin holds no JSON.');
    }
  };

/** The fCMS server. It asks nobody for a ticket. */
export function fcmsRoutes({ newsroom, files }: Backend, push: PushSubscriptions): Routes {
  const home: Handler = ({ url }) => {
    const monthAgo = addDays(newsroom.clock.today(), -30);
    return json(definitions(newsroom, monthAgo, url.origin), { modified: newsroom.listModified() });
  };

  return {
    'GET /fcms': home,
    'GET /fcms/': home,
    'GET /fcms/tagesausgaben/': ({ url }) => {
      const query = url.searchParams;
      const today = newsroom.clock.today();
      // With fs-edition-ids=3,7 editions of any kind can match by number; without it only local
      // ones are listed. Both dates fall back to today, so a bare call covers one day.
      const ids = query.get('fs-edition-ids')?.split(',');
      const editions = newsroom.editions.filter(({ kind, number }) =>
        ids ? ids.includes(String(number)) : kind === 'local',
      );
      const from = query.get('fs-date-start') ?? today;
      const to = query.get('fs-date-end') ?? today;
      return json(issueList(newsroom, editions, from, to, url.origin), { modified: newsroom.listModified() });
    },
    'GET /fcms/newsressorts/': ({ url }) => {
      // Only the first edition is asked, for the days of the past week. Without an edition or a
      // day, sections is called with undefined.
      const [edition] = newsroom.editions;
      const [newest] = edition
        ? newsroom.days(edition, addDays(newsroom.clock.today(), -7), newsroom.clock.today())
        : [];
      return json(sections(edition && newest ? newsroom.issue(edition, newest) : undefined, url.origin));
    },
    'GET /fcms/ausgaben/:issue/': ({ params, url }) => {
      const issue = newsroom.issueOf(params.issue ?? '');
      return issue && json(issueDocument(newsroom, issue, url.origin), { modified: issue.modified });
    },
    'GET /fcms/bereichsuche/': ({ url }) => {
      const query = url.searchParams;
      // Here missing ids mean no editions, not the local ones, and missing dates span everything
      // from firstDay to today.
      const ids = query.get('fs-edition-ids')?.split(',') ?? [];
      const editions = newsroom.editions.filter(({ number }) => ids.includes(String(number)));
      const from = query.get('fs-date-start') ?? newsroom.firstDay;
      const to = query.get('fs-date-end') ?? newsroom.clock.today();
      return json(fcmsHits(newsroom, url, editions, from, to));
    },
    'GET /fcms/epaper/:issue/bereichsuche/': ({ params, url }) => {
      const issue = newsroom.issueOf(params.issue ?? '');
      // The same search narrowed to one issue: its own edition, and its day as both first and
      // last.
      return issue && json(fcmsHits(newsroom, url, [issue.edition], issue.day, issue.day));
    },
    'GET /fcms/artikel/:article': ({ params, url }) => {
      const article = newsroom.article(params.article ?? '');
      if (!article) return undefined;
      return json(articleDocument(article.issue, article.found, url.origin), { modified: article.issue.modified });
    },
    'GET /fcms/seiten/:page/:file': ({ params }) => pageFile(newsroom, files, params.page, params.file),
    'GET /fcms/titel/:cover.jpg': ({ params }) =>
      pageFile(newsroom, files, newsroom.coverPage(params.cover), 'COVER.jpg'),
    'GET /fcms/bilder/:picture.jpg': async ({ params: { picture = '' } }) =>
      readPictureId(picture) && file(`${picture}.jpg`, await files.picture(picture), newsroom.opened),
    'POST /fcms/_fWS/json/pushnotification_subscription/0/activate': form((request) => push.activate(request)),
    'POST /fcms/_fWS/json/pushnotification_subscription/0/deactivate/': form((request) => push.deactivate(request)),
    'POST /fcms/_fWS/json/pushnotification_devicetoken/0/changeToken': form((request) => push.changeToken(request)),
  };
}
