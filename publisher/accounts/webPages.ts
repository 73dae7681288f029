import { typeOf } from '../http/answers';
import { escapeXml } from '../http/escapeXml';
import { htmlPage } from '../http/htmlPage';
import type { Routes } from '../http/types';
import type { Newsroom } from '../newsroom';

const articles: Record<string, { title: string; text: string }> = {
  angebot: {
    title: 'Zwei Wochen gratis lesen',
    text: '<p>Die Morgenglocke kommt zwei Wochen lang auf Ihr Telefon und Ihr Tablet, mit allen Lokalausgaben und der Wochenendbeilage. Danach endet das Angebot von selbst.</p><p>Rufen Sie uns an oder kommen Sie in der Gerbergasse vorbei.</p>',
  },
  passwort: {
    title: 'Passwort vergessen?',
    text: '<p>Schreiben Sie dem Leserservice. Sie bekommen werktags binnen einer Stunde ein neues Passwort.</p>',
  },
  wanderkarte: {
    title: 'Zwölf Wege im Tal',
    text: '<p>Von der Quelle der Laue bis zum Hafen: zwölf Tageswege, jeder mit Einkehr und Rückweg per Bus. Abonnenten holen die Karte kostenlos in der Geschäftsstelle ab.</p>',
  },
  hilfe: {
    title: 'So geht die App',
    text: '<h2>Lesen</h2><p>Tippen Sie auf die Titelseite. Wischen Sie zum Blättern, ziehen Sie zwei Finger auseinander zum Vergrößern. Ein Tipp auf einen Artikel öffnet seinen Text.</p><h2>Merken</h2><p>Das Lesezeichen legt einen Artikel in die Merkliste, auch für unterwegs ohne Netz.</p><h2>Ältere Ausgaben</h2><p>Ein Tipp auf das Datum öffnet den Kalender. Das Archiv reicht zehn Jahre zurück.</p>',
  },
};

const skies = [
  ['Sonnig', 'Morgens Nebel an der Brahle, dann klar.'],
  ['Heiter', 'Ein paar Wolken über dem Hochmoos.'],
  ['Bedeckt', 'Trocken bis zum Abend.'],
  ['Regen', 'Ab Mittag Schauer, im Hochmoos Graupel.'],
];

/** The pages of the web site that the app links to or shows inside. */
export function webPages({ clock, editions }: Newsroom): Routes {
  const page = (body: string) => ({ type: typeOf('.html'), body });
  const routes: Routes = {};
  for (const [name, { title, text }] of Object.entries(articles)) {
    routes[`GET /konto/${name}`] = () => page(htmlPage(title, `<main><h1>${title}</h1>${text}</main>`));
  }
  return {
    ...routes,
    'GET /konto/wetter': ({ url }) => {
      const id = url.searchParams.get('ausgabe')?.split('/')[0];
      const edition = editions.find((candidate) => candidate.id === id || String(candidate.number) === id);
      const day = Number(clock.today().slice(8));
      const [sky = '', more = ''] = skies[day % skies.length] ?? [];
      const degrees = 6 + (day % 9);
      const place = escapeXml(edition?.title ?? 'im Tal');
      return page(
        htmlPage(
          'Wetter',
          `<style>body { min-height: 0; place-items: start; } section { padding: 10px 4px; } b { font: 700 34px Georgia, serif; } p { margin: 0; }</style>
<section><p>Wetter ${place}</p><b>${degrees} °C</b> ${sky}<p>${more}</p></section>`,
        ),
      );
    },
  };
}
