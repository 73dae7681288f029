/*
 * Turns a table of short articles into routes, once, when the module is loaded. Each key becomes
 * the last part of a path, so 'hilfe' answers GET /konto/hilfe. The page around the text is put
 * together anew for every request, from the title and text in the table.
 */
import { typeOf } from '../http/answers';
import { htmlPage } from '../http/htmlPage';
import type { Routes } from '../http/types';

/**
 * The text is HTML and goes into the page as it stands, and so does the title in its heading: a
 * literal ampersand or angle bracket has to be written as an entity. A key must not repeat the
 * name of another GET route under /konto. The application spreads these pages after the account
 * and sign-on routes, so a key 'ticket' would replace the route that hands out tickets.
 */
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
  leserreise: {
    title: 'Mit dem Nachtzug ans Meer',
    text: '<p>Abends in Birkenfurt einsteigen, morgens am Hafen frühstücken: Im März fahren vierzig Leserinnen und Leser gemeinsam für drei Tage ans Meer.</p><p>Plätze gibt es in der Geschäftsstelle, Gerbergasse 3.</p>',
  },
  datenschutz: {
    title: 'Datenschutz',
    text: '<p>Die App merkt sich auf Ihrem Gerät, was Sie lesen und einstellen. An uns gehen nur Ihre Anmeldung und Ihre Merkliste. Über alles andere entscheiden Sie selbst.</p><p>Fragen beantwortet der Leserservice in der Gerbergasse 3.</p>',
  },
  impressum: {
    title: 'Impressum',
    text: '<p>Die Morgenglocke<br>Gerbergasse 3, Birkenfurt</p><p>Die Zeitung, ihre Orte und ihre Menschen sind erfunden.</p>',
  },
  hilfe: {
    title: 'So geht die App',
    text: '<h2>Lesen</h2><p>Tippen Sie auf die Titelseite. Wischen Sie zum Blättern, ziehen Sie zwei Finger auseinander zum Vergrößern. Ein Tipp auf einen Artikel öffnet seinen Text.</p><h2>Merken</h2><p>Das Lesezeichen legt einen Artikel in die Merkliste, auch für unterwegs ohne Netz.</p><h2>Ältere Ausgaben</h2><p>Ein Tipp auf das Datum öffnet den Kalender. Das Archiv reicht zehn Jahre zurück.</p>',
  },
};

/** The pages of the web site that the app links to or shows inside. */
export const webPages: Routes = Object.fromEntries(
  Object.entries(articles).map(([name, { title, text }]) => [
    `GET /konto/${name}`,
    () => ({ type: typeOf('.html'), body: htmlPage(title, `<main><h1>${title}</h1>${text}</main>`) }),
  ]),
);
