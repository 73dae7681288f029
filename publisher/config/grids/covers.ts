/*
 * Lays out a screen with two groups of front pages: the favourite editions with a link for
 * choosing them, and a row of recent issues. Small functions make the cells from a position, so
 * upright and across hold the same five cells and differ only in where these stand. layout then
 * wraps either set in a page for its orientation.
 */
import { cardShadow, color, scrollButtons, serif } from '../look';
import { headerButtons } from '../screens';
import { breakpoints, type Cell, page, phones, tablets } from './frame';

/**
 * The order is x, y, columns, rows, in grid units that may be fractions. The last two are sizes,
 * not end points: [8, 0, 4, 1.4] runs from column 8 to column 12.
 */
type Place = [x: number, y: number, columns: number, rows: number];
const place = ([x, y, columns, rows]: Place) => ({ x, y, columns, rows });

const heading = (text: string, at: Place): Cell => ({
  ...place(at),
  contentType: 'text',
  text,
  ...serif,
  fontSize: 20,
  color: color('ink'),
  alignItems: 'center',
});

const chooseFavourites = (at: Place): Cell => ({
  ...place(at),
  contentType: 'link',
  linkConfig: {
    text: 'Auswählen',
    navigateTo: 'ausgabenwahl',
    color: color('accent'),
    fontSize: 15,
    justifyContent: 'flex-end',
    alignItems: 'center',
  },
});

const day = (format: string) => ({
  format,
  textAlign: 'center',
  fontSize: 13,
  color: color('muted'),
  margin: { bottom: 4 },
  justifyContent: 'center',
});
/**
 * radius comes after the spread, so that 4 holds whatever cardShadow brings.
 */
const preview = { shadow: { ...cardShadow, radius: 4 } };

const favourites = (at: Place): Cell => ({
  ...place(at),
  contentType: 'favPublicationList',
  publicationListConfig: {
    scrolldirection: 'vertical',
    elements: { from: 0, to: 10 },
    element: {
      height: 1,
      editiontitle: {
        fontSize: 16,
        fontWeight: '600',
        padding: { vertical: 4 },
        textAlign: 'center',
        color: color('ink'),
        justifyContent: 'center',
      },
      preview,
    },
  },
});

/**
 * The range starts at 1, where that of the favourites starts at 0. The row scrolls sideways and
 * has scrollButtons for it.
 */
const lastIssues = (at: Place): Cell => ({
  ...place(at),
  contentType: 'publicationList',
  editiontitle: { fontSize: 18, color: color('accent') },
  publicationListConfig: {
    scrolldirection: 'horizontal',
    elements: { from: 1, to: 25 },
    space: 12,
    element: { height: 1, publicationtitle: day('dd, D. MMM'), preview },
    scrollButtons,
  },
});

/**
 * page gets no columns and so uses its default of 12, on which the positions below rely.
 */
const layout = (orientation: string, size: string[], rows: number, cells: Cell[]) => ({
  orientation,
  size,
  description: 'Titelseiten',
  pages: [page({ rows }, cells)],
});

/**
 * Made for 24 rows: the last cell starts at 17.5 and is 6.5 high, which ends exactly at 24. A
 * taller cell must take its room from another.
 */
const upright = [
  heading('Meine Ausgaben', [0, 0, 8, 1.4]),
  chooseFavourites([8, 0, 4, 1.4]),
  favourites([0, 1.6, 12, 14]),
  heading('Zuletzt erschienen', [0, 16, 12, 1.4]),
  lastIssues([0, 17.5, 12, 6.5]),
];
/**
 * Made for 16 rows, in two halves: the left one ends at column 5, the right one runs from 5.4 to
 * 12. Both lists end at 15.8.
 */
const across = [
  heading('Meine Ausgaben', [0, 0, 3.4, 1.6]),
  chooseFavourites([3.4, 0, 1.6, 1.6]),
  favourites([0, 1.8, 5, 14]),
  heading('Zuletzt erschienen', [5.4, 0, 6.6, 1.6]),
  lastIssues([5.4, 1.8, 6.6, 14]),
];

/** Front pages side by side: the reader's own editions, and the last days of the main one. */
export const covers = {
  breakpoints,
  headerButtons: {
    breaks: headerButtons.breaks,
    title: 'Titelseiten',
    rightNavBar: {
      icons: [
        {
          iconName: 'calendar-alt',
          iconSize: 22,
          color: color('accent'),
          action: 'showCalendarRange',
          accessibilityLabel: 'Zeitraum wählen',
        },
      ],
    },
  },
  grids: [
    layout('portrait', [...phones, ...tablets], 24, upright),
    layout('landscape', [...phones, ...tablets], 16, across),
  ],
};
