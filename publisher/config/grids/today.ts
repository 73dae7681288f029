import { cardShadow, color, serif } from '../look';
import { breakpoints, type Cell, page, phones, tablets } from './frame';

const titleRow = { textAlign: 'center', justifyContent: 'center', alignItems: 'center' };

/** What the cells are; the layouts below only say where they stand. */
const templates = [
  {
    name: 'frontPage',
    values: {
      publicationConfig: {
        publication: {
          ...titleRow,
          format: 'dddd, D. MMMM YYYY',
          fontSize: 17,
          color: color('ink'),
          icon: { name: 'calendar-alt', size: 18, color: color('accent'), margin: { left: 8 } },
        },
        edition: {
          ...titleRow,
          fontSize: 14,
          color: color('accent'),
          margin: { bottom: 10 },
          icon: { name: 'chevron-down', size: 12, color: color('accent'), margin: { left: 6 } },
        },
        preview: { shadow: cardShadow },
      },
    },
  },
  {
    name: 'heading',
    values: { '@include': ['cellHeadline'] },
  },
  {
    name: 'archiveLink',
    values: {
      linkConfig: {
        text: 'Alle Ausgaben',
        navigateTo: 'ausgaben',
        color: color('accent'),
        fontSize: 15,
        textAlign: 'right',
        justifyContent: 'flex-end',
        alignItems: 'flex-end',
      },
    },
  },
  {
    name: 'recentIssues',
    values: {
      publicationListConfig: {
        scrolldirection: 'horizontal',
        elements: { from: 1, to: 13 },
        space: 14,
        element: {
          height: 1,
          publicationtitle: {
            format: 'dd, D. MMM',
            textAlign: 'center',
            margin: { bottom: 4 },
            fontSize: 13,
            color: color('muted'),
          },
          preview: { shadow: { ...cardShadow, radius: 4 } },
        },
      },
    },
  },
  {
    name: 'loginButton',
    values: {
      linkConfig: {
        '@include': ['accentButton'],
        text: 'Mit Ihrem Abo anmelden',
        logoutText: 'Abmelden',
        navigateTo: 'LoginScreen',
      },
    },
  },
  {
    name: 'offers',
    values: {
      direction: 'horizontal',
      space: 12,
      horizontalWidthMultiplier: 1.5,
      linkConfig: [
        ['Zwei Wochen gratis', 'Lernen Sie die Morgenglocke kennen.', '/konto/angebot', 'angebot.jpg'],
        ['Zwölf Wege im Tal', 'Unsere Wanderkarte für Abonnenten.', '/konto/wanderkarte', 'wanderkarte.jpg'],
        ['So geht die App', 'Blättern, merken, vorlesen lassen.', '/konto/hilfe', 'hilfe.jpg'],
      ].map(([title, description, path, picture]) => ({
        title,
        description,
        destUrl: `%ORIGIN%${path}`,
        imageUrl: `bilder/${picture}`,
        layout: {
          title: { ...serif, fontSize: 16, fontWeight: 'bold', color: color('ink'), lines: 1 },
          description: { fontSize: 13, color: color('muted'), lines: 2 },
          contentBox: { padding: 10, backgroundColor: color('card'), border: { radius: 10 } },
        },
      })),
    },
  },
  {
    name: 'greeting',
    values: { htmlConfig: { size: { width: 360, height: 120 }, url: '%ORIGIN%/konto/wetter?ausgabe=<ausg>' } },
  },
  {
    name: 'houseAd',
    values: {
      adConfig: {
        imageURL: 'bilder/angebot.jpg',
        destinationURL: '/konto/angebot',
        imageRatio: 3,
        webViewTitle: 'Die Morgenglocke im Abo',
      },
    },
  },
];

type Place = [x: number, y: number, columns: number, rows: number];

const cell = (template: string, contentType: string, [x, y, columns, rows]: Place, more: object = {}): Cell => ({
  x,
  y,
  columns,
  rows,
  contentType,
  template,
  ...more,
});
const frontPage = (place: Place) => cell('frontPage', 'publication', place);
const heading = (text: string, place: Place) => cell('heading', 'text', place, { text });
const recentIssues = (place: Place) => cell('recentIssues', 'publicationList', place);
const loginButton = (place: Place) => cell('loginButton', 'loginButton', place);
const offers = (place: Place) => cell('offers', 'linkList', place);
const greeting = (place: Place) => cell('greeting', 'html', place);
const houseAd = (place: Place) => cell('houseAd', 'ad', place);
const archiveLink = (place: Place) => cell('archiveLink', 'link', place);

const layouts = [
  {
    orientation: 'portrait',
    size: phones,
    description: 'Telefon hochkant',
    pages: [
      page({ rows: 20 }, [
        frontPage([0, 0, 12, 16]),
        heading('Zuletzt erschienen', [0, 16.4, 8, 1]),
        archiveLink([8, 16.4, 4, 1]),
        recentIssues([0, 17.6, 12, 5.4]),
        loginButton([0, 23.6, 12, 1.3]),
        greeting([0, 25.4, 12, 3.4]),
        offers([0, 29.2, 12, 5.6]),
      ]),
    ],
  },
  {
    orientation: 'landscape',
    size: phones,
    description: 'Telefon quer',
    pages: [
      page({ rows: 10 }, [
        frontPage([0, 0, 4, 10]),
        heading('Zuletzt erschienen', [4.3, 0, 5, 1.3]),
        archiveLink([9, 0, 3, 1.3]),
        recentIssues([4.3, 1.7, 7.7, 6.2]),
        loginButton([4.3, 8.3, 7.7, 1.6]),
      ]),
    ],
  },
  {
    orientation: 'portrait',
    size: tablets,
    description: 'Tablet hochkant',
    pages: [
      page({ rows: 24 }, [
        frontPage([0, 0, 8, 16.6]),
        greeting([8.2, 0, 3.8, 2.6]),
        heading('Für Sie', [8.2, 3.2, 3.8, 1]),
        cell('offers', 'linkList', [8.2, 4.4, 3.8, 10.4], { direction: 'vertical', verticalHeightMultiplier: 0.9 }),
        loginButton([8.2, 15.2, 3.8, 1.2]),
        heading('Zuletzt erschienen', [0, 17, 8, 1]),
        archiveLink([8, 17, 4, 1]),
        recentIssues([0, 18.2, 12, 5.8]),
      ]),
    ],
  },
  {
    orientation: 'landscape',
    size: tablets,
    description: 'Tablet quer',
    pages: [
      page({ rows: 16 }, [
        frontPage([0, 0, 5, 16]),
        heading('Zuletzt erschienen', [5.3, 0, 4, 1.2]),
        archiveLink([9, 0, 3, 1.2]),
        recentIssues([5.3, 1.5, 6.7, 6.6]),
        offers([5.3, 8.6, 6.7, 5.2]),
        loginButton([5.3, 14.3, 3.2, 1.4]),
        houseAd([8.6, 14.1, 3.4, 1.8]),
      ]),
    ],
  },
];

/** The home screen: today's front page first, everything else around it. */
export const today = { includes: ['looks'], breakpoints, templates, grids: layouts };
