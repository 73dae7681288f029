/*
 * Maps the addresses of the e-paper and account server to the functions that build the answers. A
 * handler takes ids and days from the address, looks up the issue, article or edition in the
 * newsroom, and passes it to a builder for XML, JSON or a file. Where a lookup finds nothing, most
 * handlers return undefined instead of an answer. Many answers also carry a time of change, taken
 * from the issue for its own content and from the newsroom for lists.
 */
import type { Backend } from '../backend';
import { identity } from '../config/identity';
import { file, json, refused, xml } from '../http/answers';
import type { Handler, Routes } from '../http/types';
import { pageFile } from '../pageFile';
import { readPictureId } from '../paper/draw/picture';
import { articleXml } from './article';
import { articleZip } from './articleZip';
import { editionList } from './editionList';
import { interstitials, motif } from './interstitials';
import { pageList } from './pageList';
import { papers } from './papers';
import { zarnHits } from './search';
import { supplementList } from './supplements';

/**
 * Missing, empty or non-numeric text gives the fallback, and so does "Infinity". The text "0"
 * isn't empty, so it counts as 0.
 */
const count = (text: string | null, fallback: number) =>
  text && Number.isFinite(Number(text)) ? Number(text) : fallback;

/** The maker's e-paper server. Lists, articles and page files want a ticket, or to know that a guest asks. */
export function zarnRoutes({ newsroom, files, accounts }: Backend): Routes {
  // Wraps a handler so that the whole address is checked before any lookup; without permission the
  // answer is 401 even for an issue that doesn't exist. A new route that needs a ticket has to be
  // wrapped here, as nothing else in this table checks it.
  const ticketed =
    (handler: Handler): Handler =>
    (request) =>
      accounts.mayRead(request.url) ? handler(request) : refused(401, 'Das Ticket fehlt oder ist abgelaufen.');

  return {
    'GET /epaper/ausgaben': ticketed(({ url }) => {
      // Without parameters the list covers the last ten days and whatever is already out.
      const from = count(url.searchParams.get('from'), 0);
      const to = count(url.searchParams.get('to'), 10);
      return xml(editionList(newsroom, from, to), newsroom.listModified());
    }),
    'GET /epaper/suche': ticketed(({ url }) => xml(zarnHits(newsroom, url), newsroom.listModified())),
    'GET /epaper/seiten/:issue.xml': ticketed(({ params }) => {
      const issue = newsroom.issueOf(params.issue ?? '');
      return issue && xml(pageList(newsroom, issue), issue.modified);
    }),
    'GET /epaper/beilagen/:day.xml': ticketed(({ params: { day = '' } }) =>
      xml(supplementList(newsroom, day), newsroom.listModified()),
    ),
    // A page can be had as a picture too: its address with the size in `tn`.
    'GET /epaper/seite/:page/:file': ticketed(({ params, url }) => {
      // The size wins over the file name in the path: `tn=MEDIUM` asks for MEDIUM.jpg, whatever
      // `:file` says.
      const size = url.searchParams.get('tn');
      return pageFile(newsroom, files, params.page, size ? `${size}.jpg` : params.file);
    }),
    'GET /epaper/bild/:picture.jpg': async ({ params: { picture = '' } }) =>
      readPictureId(picture) && file(`${picture}.jpg`, await files.picture(picture), newsroom.opened),
    'GET /epaper/artikel/:article.xml': ticketed(({ params }) => {
      const article = newsroom.article(params.article ?? '');
      return article && xml(articleXml(article.issue, article.found), article.issue.modified);
    }),
    'GET /epaper/titel/:cover.jpg': ({ params }) =>
      pageFile(newsroom, files, newsroom.coverPage(params.cover), 'COVER.jpg'),
    'GET /konto/papers': () => json(papers(newsroom), { modified: newsroom.relisted }),
    'GET /konto/anzeigen/:edition/:paper/:day': ({ params: { edition = '', paper, day = '' }, url }) => {
      // An unknown edition, another paper or a day without an issue gives an empty list here, not
      // undefined, so the app can go on without adverts.
      const known = newsroom.edition(edition);
      const issue = known && paper === identity.paper ? newsroom.issue(known, day) : undefined;
      return json(issue ? interstitials(issue, url.origin) : []);
    },
    'GET /konto/motive/:issue/:advert/:type.:format': async ({ params }) => {
      const issue = newsroom.issueOf(params.issue ?? '');
      const { advert = '', type = '', format = '' } = params;
      // motif gives undefined for an unknown advert or a type that doesn't fit the format, and
      // this passes through as the handler's result.
      const bytes = issue && (await motif(files, issue, advert, type, format));
      return bytes && file(`${type}.${format}`, bytes, issue.modified);
    },
    'GET /konto/zip/:paper/:edition/:day/article.zip': async ({ params: { edition: id = '', day = '' } }) => {
      const edition = newsroom.edition(id);
      // Takes the day with or without hyphens: 20240309 becomes 2024-03-09, and 2024-03-09 stays
      // as it is. Text of another form is passed on unchanged.
      const iso = day.replace(/^(\d{4})-?(\d\d)-?(\d\d)$/, '$1-$2-$3');
      const issue = edition && newsroom.issue(edition, iso);
      return issue && file(`${issue.id}-article.zip`, await articleZip(files, issue), issue.modified, true);
    },
  };
}
