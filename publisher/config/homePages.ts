/*
 * Answers two routes for the web home screen: a script that writes linked title pages of past days
 * into the document, and the cover images those links show. The script puts an issue's id into
 * each image address, and the second route reads it back as `issue`.
 */
import { typeOf } from '../http/answers';
import type { Routes } from '../http/types';
import type { Newsroom, NumberedEdition } from '../newsroom';
import { pageFile } from '../pageFile';
import type { PressFiles } from '../pressFiles';
import { appLink } from './identity';

/** Covers besides today's. */
const RECENT = 10;

/** What the home screen shows of the newspaper's web site. */
export function homePages(newsroom: Newsroom, files: PressFiles): Routes {
  const { clock } = newsroom;
  // Only the part before the first slash counts, so `a/b` looks up `a`. An id without a match
  // falls back to the first edition, and the result is undefined if there is none.
  const findEdition = (url: URL): NumberedEdition | undefined =>
    newsroom.edition(url.searchParams.get('ausgabe')?.split('/')[0] ?? '') ?? newsroom.editions[0];
  const lastDays = (edition: NumberedEdition, count: number) =>
    newsroom.days(edition, newsroom.firstDay, clock.today()).slice(0, count);

  return {
    // A script, so that the links stand in the app's own document and lead into the app.
    'GET /titelseiten.js': ({ url }) => {
      const edition = findEdition(url);
      // Takes eleven days and drops the first, leaving at most ten. That leaves out today only as
      // long as `days` lists the newest first.
      const days = edition ? lastDays(edition, RECENT + 1).slice(1) : [];
      const covers = days.flatMap((day) => {
        const issue = edition && newsroom.issue(edition, day);
        if (!issue) return [];
        // Noon UTC keeps the date the same in server time zones from UTC-12 to just under UTC+12;
        // midnight would show the day before anywhere west of Greenwich.
        const label = new Date(`${day}T12:00:00Z`).toLocaleDateString('de-DE', {
          weekday: 'short',
          day: 'numeric',
          month: 'short',
        });
        const picture = `${url.origin}/titelseiten/${issue.id}.jpg`;
        return `<a href="${appLink}/reading/${day}/${edition.id}"><img src="${picture}" alt="Titelseite"><span>${label}</span></a>`;
      });
      // `JSON.stringify` escapes the quotes of the markup for the script. Without covers the
      // script writes an empty string.
      return { type: typeOf('.js'), body: `document.write(${JSON.stringify(covers.join(''))});` };
    },
    'GET /titelseiten/:issue.jpg': ({ params: { issue } }) =>
      pageFile(newsroom, files, newsroom.coverPage(issue), 'COVER.jpg'),
  };
}
