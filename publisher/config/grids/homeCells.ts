import { cardShadow, color, serif } from '../look';
import { brochures } from './brochures';
import { weatherConfig } from './weather';

const card = { backgroundColor: color('card'), border: { radius: 12 } };
const headline = { ...serif, fontWeight: 'bold', color: color('ink') };

/** A small document that the web site fills with the last covers; they are links into the app. */
const recentCovers = `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  :root { color-scheme: light dark; }
  * { box-sizing: border-box; margin: 0; }
  body { height: 100vh; display: flex; gap: 14px; padding: 2px 4px; overflow: auto hidden; scrollbar-width: none;
    font: 12px system-ui, sans-serif; background: light-dark(#f6f3ec, #11181b); }
  a { text-align: center; text-decoration: none; color: light-dark(#5c5c5c, #a9b4b7); }
  img { display: block; height: calc(100vh - 30px); aspect-ratio: 0.7; object-fit: cover; margin-bottom: 6px;
    border-radius: 3px; background: #8884; box-shadow: 0 2px 10px #0005; }
</style>
<body><script src="%ORIGIN%/titelseiten.js?ausgabe=%EDITION%"></script></body>`;

/** What the cells of the home screen are; its layouts only say where they stand. */
export const homeCells = [
  {
    name: 'date',
    values: {
      text: 'Titelseite <pubday>',
      format: '[·] dd, D. MMMM',
      action: 'showCalendar',
      ...headline,
      fontSize: 20,
      alignItems: 'center',
      adjustsFontSizeToFit: true,
    },
  },
  {
    name: 'edition',
    values: {
      text: '<edition>',
      multitext: '<editioncount> Ausgaben',
      action: 'showEdition',
      color: color('accent'),
      fontSize: 15,
      fontWeight: '600',
      justifyContent: 'flex-end',
      alignItems: 'center',
    },
  },
  { name: 'frontPage', values: { publicationConfig: { preview: { shadow: cardShadow } } } },
  {
    name: 'recentIssues',
    values: {
      htmlConfig: {
        alignSelf: 'flex-start',
        title: 'Zuletzt erschienen',
        html: recentCovers,
      },
    },
  },
  { name: 'heading', values: { ...headline, fontSize: 20, alignItems: 'flex-end' } },
  {
    name: 'more',
    values: {
      linkConfig: {
        color: color('accent'),
        fontSize: 15,
        justifyContent: 'flex-end',
        alignItems: 'flex-end',
        // On one line with the heading beside it.
        padding: { bottom: 2 },
      },
    },
  },
  {
    name: 'account',
    values: {
      ...card,
      padding: { horizontal: 14, vertical: 8 },
      config: {
        columns: 12,
        rows: 1,
        cells: [
          {
            ...{ x: 0, y: 0, columns: 6, rows: 1 },
            contentType: 'text',
            text: 'Alle Seiten mit Abo',
            color: color('ink'),
            fontSize: 14,
            alignItems: 'center',
          },
          {
            ...{ x: 6.2, y: 0.1, columns: 5.8, rows: 0.8 },
            contentType: 'loginButton',
            linkConfig: {
              '@include': ['accentButton'],
              text: 'Anmelden',
              fontSize: 15,
              logoutText: 'Abmelden',
              navigateTo: 'LoginScreen',
            },
          },
        ],
      },
    },
  },
  {
    name: 'offers',
    values: {
      direction: 'horizontal',
      space: 12,
      horizontalWidthMultiplier: 1.2,
      linkConfig: [
        {
          title: 'Zwei Wochen gratis',
          description: 'Lernen Sie die Morgenglocke kennen.',
          imageUrl: 'bilder/angebot.jpg',
          navigateTo: 'angebot',
        },
        {
          title: 'Zwölf Wege im Tal',
          description: 'Unsere Wanderkarte für Abonnenten.',
          imageUrl: 'bilder/wanderkarte.jpg',
          destUrl: '%ORIGIN%/konto/wanderkarte',
        },
        {
          title: 'Hören & Sehen',
          description: 'Podcasts und Bilder aus dem Brahletal.',
          imageUrl: '%ORIGIN%/galerien/harbour-5.jpg',
          navigateTo: 'medien',
        },
        {
          title: 'So geht die App',
          description: 'Blättern, merken, vorlesen lassen.',
          imageUrl: 'bilder/hilfe.jpg',
          navigateTo: 'hilfe',
        },
      ].map((link) => ({
        ...link,
        layout: {
          title: { ...headline, fontSize: 16, lines: 1 },
          description: { fontSize: 13, color: color('muted'), lines: 2 },
          contentBox: { ...card, padding: 10 },
        },
      })),
    },
  },
  { name: 'weather', values: { ...card, weatherConfig } },
  {
    name: 'houseAd',
    values: {
      backgroundColor: color('page'),
      containerTitle: { text: 'Anzeige', fontSize: 11, color: color('muted') },
      adConfig: {
        imageURL: 'bilder/anzeige.jpg',
        destinationURL: '/konto/angebot',
        imageRatio: 3,
        webViewTitle: 'Die Morgenglocke im Abo',
      },
    },
  },
  { name: 'brochures', values: { supplementsConfig: brochures } },
  { name: 'rule', values: { backgroundColor: color('line') } },
  {
    name: 'imprint',
    values: {
      text: 'Die Morgenglocke · Gerbergasse 3',
      color: color('muted'),
      fontSize: 12,
      justifyContent: 'center',
      alignItems: 'center',
    },
  },
];
