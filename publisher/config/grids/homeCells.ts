/*
 * Collects the content and look of the home screen's cells in one list, where an entry pairs a
 * name with the values for that cell. Positions are absent, and the heading and more entries carry
 * style without a text or target, so whoever places them has to add these. Brochures and weather
 * bring their settings from their own modules. The offers are written as short link entries, to
 * which a map adds one common layout, and the account cell holds a small grid of its own, split 6
 * and 6 of 12 columns. The list is built once, when the module loads.
 */
import { cardShadow, color, reading, serif } from '../look';
import { brochures } from './brochures';
import { weatherConfig } from './weather';

/**
 * Used by the account cell, the weather cell and the content box of an offer. They spread it into
 * objects of their own, but the border inside remains one shared object, so change it here and not
 * through a cell.
 */
const card = { backgroundColor: color('card'), border: { radius: 12 } };
/**
 * Leaves the size to its users: 21 for the date, 20 for a heading, 18 in the account cell, 17 for
 * an offer's title. They set it after the spread, so it holds even if serif should bring a size.
 */
const headline = { ...serif, color: color('ink') };

/** Says that a text opens a choice. The icon stands for every state of the edition. */
const opens = { iconName: 'chevron-down' };
/**
 * The first spread gives read, download and buy the same icon object. The second adds size, colour
 * and margin beside these states, so the three share them. Another state would need a key of its
 * own in the first spread. The archive's stateIcon is built differently: it names just read and
 * keeps the colour inside that state. The date and edition cells both point to this one object, so
 * their arrows change together.
 */
const choiceArrow = {
  ...{ read: opens, download: opens, buy: opens },
  ...{ size: 14, color: color('accent'), margin: { left: 6 } },
};

/** What the cells of the home screen are; its layouts only say where they stand. */
export const homeCells = [
  {
    name: 'date',
    values: {
      text: '<pubday>',
      format: 'dddd, D. MMMM YYYY',
      action: 'showCalendar',
      ...headline,
      fontSize: 21,
      justifyContent: 'flex-start',
      alignItems: 'center',
      stateIcon: choiceArrow,
      adjustsFontSizeToFit: true,
    },
  },
  {
    name: 'edition',
    values: {
      text: '<edition>',
      action: 'showEdition',
      color: color('accent'),
      fontSize: 15,
      fontWeight: '600',
      justifyContent: 'flex-end',
      alignItems: 'center',
      stateIcon: choiceArrow,
    },
  },
  { name: 'frontPage', values: { publicationConfig: { preview: { shadow: cardShadow } } } },
  {
    name: 'recentIssues',
    values: {
      publicationListConfig: {
        scrolldirection: 'horizontal',
        elements: { from: 1, to: 9 },
        space: 14,
        element: {
          height: 1,
          publicationtitle: {
            format: 'dd, D. MMM',
            fontSize: 13,
            color: color('muted'),
            textAlign: 'center',
            justifyContent: 'center',
            margin: { bottom: 4 },
          },
          preview: { shadow: { ...cardShadow, radius: 4 } },
        },
      },
    },
  },
  {
    name: 'heading',
    values: { ...headline, fontSize: 20, alignItems: 'flex-end', adjustsFontSizeToFit: true },
  },
  {
    name: 'more',
    values: {
      linkConfig: {
        color: color('accent'),
        fontSize: 15,
        justifyContent: 'flex-end',
        alignItems: 'flex-end',
        adjustsFontSizeToFit: true,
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
            text: 'Mein Abo',
            ...headline,
            fontSize: 18,
            alignItems: 'center',
          },
          {
            ...{ x: 6, y: 0, columns: 6, rows: 1 },
            contentType: 'link',
            linkConfig: {
              text: 'Konto öffnen',
              navigateTo: 'konto',
              color: color('accent'),
              fontSize: 15,
              fontWeight: '600',
              justifyContent: 'flex-end',
              alignItems: 'center',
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
          title: '14 Tage gratis',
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
          imageUrl: 'bilder/medien.jpg',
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
          title: { ...headline, fontSize: 17, lines: 1 },
          description: { ...reading, fontSize: 15, color: color('muted'), lines: 2 },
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
