/*
 * Answers the web site's requests for a list of articles, a picture and a film. The list is read
 * from the latest issue at each request, then filtered, cut to a range and written as XML.
 * Pictures and films go by an id that must be readable first; the film's maker is passed on as a
 * function together with the name to keep it under.
 */
import { addDays } from '../clock';
import { file, xml } from '../http/answers';
import type { Routes } from '../http/types';
import type { Newsroom, PublishedIssue } from '../newsroom';
import { readPictureId } from '../paper/draw/picture';
import type { PressFiles } from '../pressFiles';
import { articleList } from './articleList';
import { makeFilm } from './film';

const PICTURE_WIDTH = 960;
const LISTED = 12;

/** The newspaper's web site, as far as the app shows it. */
export function onlineRoutes(newsroom: Newsroom, files: PressFiles): Routes {
  const { clock } = newsroom;

  function latestIssue(id = ''): PublishedIssue | undefined {
    const edition = newsroom.edition(id);
    // Only the first day that the newsroom returns for the past week counts, so its order decides
    // which issue is the latest.
    const [day] = edition ? newsroom.days(edition, addDays(clock.today(), -7), clock.today()) : [];
    return edition && day ? newsroom.issue(edition, day) : undefined;
  }

  return {
    'GET /online/artikel/:edition.xml': ({ params, url }) => {
      const issue = latestIssue(params.edition);
      if (!issue) return undefined;
      const { searchParams: query } = url;
      const sections = query.get('ressort')?.split(',');
      const from = Number(query.get('ab')) || 0;
      // A missing or unreadable number falls back to 12, and so does 0, which therefore does not
      // mean an empty list.
      const count = Number(query.get('anzahl')) || LISTED;
      // The filters run before the cut, so `ab` counts only articles that pass them: `ab=12`
      // starts at the thirteenth match.
      const articles = issue.articles
        .filter(({ article }) => article.pictures.length > 0)
        .filter(({ article }) => !sections || sections.includes(article.section))
        .slice(from, from + count);
      return xml(articleList(articles, issue, url.origin), issue.modified);
    },
    'GET /online/bild/:picture': async ({ params: { picture = '' } }) =>
      readPictureId(picture) && file(`${picture}.jpg`, await files.picture(picture, PICTURE_WIDTH), newsroom.opened),
    'GET /online/film/:picture.webm': async ({ params: { picture = '' } }) => {
      if (!readPictureId(picture)) return undefined;
      const film = await files.kept(`films/${picture}.webm`, () => makeFilm(picture));
      return file(`${picture}.webm`, film, newsroom.opened);
    },
  };
}
