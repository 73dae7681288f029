import { typeOf } from '../http/answers';
import { escapeXml } from '../http/escapeXml';
import type { Routes } from '../http/types';
import type { Newsroom, NumberedEdition, PublishedIssue } from '../newsroom';
import { pageFile } from '../pageFile';
import type { PressFiles } from '../pressFiles';
import { appLink } from './identity';

const style = `
  :root { color-scheme: light dark; --accent: light-dark(#0f5c66, #6cc3cf); --muted: light-dark(#5c5c5c, #a9b4b7);
    --line: light-dark(#ddd6c6, #334146); --warm: light-dark(#b4571b, #f0a868); }
  * { box-sizing: border-box; margin: 0; }
  body { font: 14px/1.4 system-ui, sans-serif; background: light-dark(#fff, #1b2529); color: light-dark(#1c1c1c, #f2efe8); }`;

/** A page that fills a cell of the home screen, on the ground of its cards. */
const page = (title: string, ownStyle: string, body: string) => ({
  type: typeOf('.html'),
  body: `<!doctype html>
<html lang="de">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${style}${ownStyle}</style>
${body}
</html>`,
});

const sun = '<circle cx="32" cy="32" r="13" fill="#f2b23e"/>';
const cloud = (color: string) =>
  `<path fill="${color}" d="M18 50a10 10 0 0 1 1-20 14 14 0 0 1 27-2 11 11 0 0 1 1 22z"/>`;
const rain = '<path stroke="#4a90c2" stroke-width="3" stroke-linecap="round" d="M24 54l-3 6M34 54l-3 6M44 54l-3 6"/>';
const skies = [
  { name: 'Sonnig', more: 'Morgens Nebel an der Brahle, dann klar.', picture: sun },
  { name: 'Heiter', more: 'Ein paar Wolken über dem Hochmoos.', picture: sun + cloud('#c9d3d6') },
  { name: 'Bedeckt', more: 'Trocken bis zum Abend.', picture: cloud('#9fb0b5') },
  { name: 'Regen', more: 'Ab Mittag Schauer, im Hochmoos Graupel.', picture: cloud('#9fb0b5') + rain },
] as const;
const weekdays = ['So', 'Mo', 'Di', 'Mi', 'Do', 'Fr', 'Sa'];

function forecast(today: string, ahead: number) {
  const date = new Date(Date.parse(`${today}T00:00:00Z`) + ahead * 86_400_000);
  const day = date.getUTCDate();
  const sky = skies[day % skies.length] ?? skies[0];
  const drawing = `<svg viewBox="0 0 64 64" aria-label="${sky.name}">${sky.picture}</svg>`;
  return { ...sky, drawing, degrees: 6 + (day % 9), weekday: weekdays[date.getUTCDay()] };
}

const HEADLINES = 9;
/** Covers besides today's. */
const RECENT = 10;

function headlines({ articles }: PublishedIssue, now: Date): string {
  const time = (index: number) =>
    new Date(now.getTime() - (index * 23 + 4) * 60_000).toLocaleTimeString('de-DE', {
      hour: '2-digit',
      minute: '2-digit',
      timeZone: 'Europe/Berlin',
    });
  return articles
    .slice(0, HEADLINES)
    .map(
      (
        { article },
        index,
      ) => `<details><summary><time>${time(index)}</time><span><small>${escapeXml(article.kicker)}</small>
<b>${escapeXml(article.title)}</b></span></summary><p>${escapeXml(article.teaser)}</p></details>`,
    )
    .join('\n');
}

/** What the home screen shows of the newspaper's web site. */
export function homePages(newsroom: Newsroom, files: PressFiles): Routes {
  const { clock } = newsroom;
  const findEdition = (url: URL): NumberedEdition | undefined =>
    newsroom.edition(url.searchParams.get('ausgabe')?.split('/')[0] ?? '') ?? newsroom.editions[0];
  const lastDays = (edition: NumberedEdition, count: number) =>
    newsroom.days(edition, newsroom.firstDay, clock.today()).slice(0, count);

  return {
    // A script, so that the links stand in the app's own document and lead into the app.
    'GET /titelseiten.js': ({ url }) => {
      const edition = findEdition(url);
      const days = edition ? lastDays(edition, RECENT + 1).slice(1) : [];
      const covers = days.flatMap((day) => {
        const issue = edition && newsroom.issue(edition, day);
        if (!issue) return [];
        const label = new Date(`${day}T12:00:00Z`).toLocaleDateString('de-DE', {
          weekday: 'short',
          day: 'numeric',
          month: 'short',
        });
        const picture = `${url.origin}/titelseiten/${issue.id}.jpg`;
        return `<a href="${appLink}/reading/${day}/${edition.id}"><img src="${picture}" alt="Titelseite"><span>${label}</span></a>`;
      });
      return { type: typeOf('.js'), body: `document.write(${JSON.stringify(covers.join(''))});` };
    },
    'GET /titelseiten/:issue.jpg': ({ params: { issue } }) =>
      pageFile(newsroom, files, newsroom.coverPage(issue), 'COVER.jpg'),

    'GET /meldungen': ({ url }) => {
      const edition = findEdition(url);
      const [day] = edition ? lastDays(edition, 1) : [];
      const issue = edition && day ? newsroom.issue(edition, day) : undefined;
      return page(
        'Meldungen',
        `
  details { border-bottom: 1px solid var(--line); padding: 11px 14px; }
  details:last-of-type { border: 0; }
  summary { display: flex; gap: 12px; list-style: none; cursor: pointer; }
  time { color: var(--warm); font-weight: 600; font-variant-numeric: tabular-nums; padding-top: 1px; }
  small { display: block; color: var(--accent); font-size: 12px; }
  b { font: 700 16px/1.25 Georgia, serif; }
  p { color: var(--muted); padding: 6px 0 2px 50px; }`,
        issue ? headlines(issue, clock.now()) : '<p>Heute erscheint keine Ausgabe.</p>',
      );
    },

    'GET /konto/wetter': ({ url }) => {
      const today = forecast(clock.today(), 0);
      const zoom = Number(url.searchParams.get('skala')) || 1;
      const next = [1, 2, 3].map((ahead) => forecast(clock.today(), ahead));
      return page(
        'Wetter',
        `
  body { zoom: ${zoom}; height: calc(100vh / ${zoom}); display: flex; align-items: center; gap: 12px; padding: 0 16px; overflow: hidden; }
  body > svg { width: 60px; flex: none; }
  main { flex: 1; }
  b { font: 700 30px/1.1 Georgia, serif; }
  main p { color: var(--muted); font-size: 12.5px; line-height: 1.3; }
  ul { display: flex; gap: 10px; list-style: none; padding: 0; text-align: center; font-size: 12px; }
  li svg { display: block; width: 30px; }
  @media (max-width: 300px) { ul { display: none; } }`,
        `${today.drawing}
<main><p>${escapeXml(findEdition(url)?.title ?? 'Wetter')}</p><b>${today.degrees}°</b> ${today.name}<p>${today.more}</p></main>
<ul>${next.map(({ weekday, drawing, degrees }) => `<li>${weekday}${drawing}${degrees}°</li>`).join('')}</ul>`,
      );
    },
  };
}
