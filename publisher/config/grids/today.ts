import { breakpoints, type Cell, page, phones, tablets } from './frame';
import { homeCells } from './homeCells';

type Place = [x: number, y: number, columns: number, rows: number];
type Name = (typeof homeCells)[number]['name'];

const cell =
  (template: Name, contentType: string) =>
  ([x, y, columns, rows]: Place, more: object = {}): Cell => ({ x, y, columns, rows, contentType, template, ...more });

const date = cell('date', 'text');
const edition = cell('edition', 'text');
const frontPage = cell('frontPage', 'publication');
/** As wide as the page: `ratio` is the place's width by its height, or a little more. */
const recentIssues = (place: Place, ratio: number) =>
  cell('recentIssues', 'html')(place, { htmlConfig: { size: { width: ratio, height: 1 } } });
const heading = (text: string, place: Place) => cell('heading', 'text')(place, { text });
const archiveLink = cell('archiveLink', 'link');
const account = cell('account', 'grid');
const news = cell('news', 'web');
const offers = cell('offers', 'linkList');
const weather = cell('weather', 'html');
/** For narrow columns: without the next days. */
const weatherToday = (place: Place) => weather(place, { htmlConfig: { size: { width: 240, height: 92 } } });
const houseAd = cell('houseAd', 'ad');
const imprint = cell('imprint', 'text');
/** A line across the place's top edge. */
const rule = ([x, y, columns]: Place) => cell('rule', 'empty')([x, y, columns, 0.05]);

/** The last line of every layout. */
const footer = (place: Place): Cell[] => [rule(place), imprint(place)];

/** A column that scrolls on its own beside the front page. */
const side = ([x, y, columns, rows]: Place, cells: Cell[]): Cell => ({
  ...{ x, y, columns, rows, cells },
  contentType: 'scrollView',
  gridSpacing: { rows: 0, columns: 0 },
});

const layouts = [
  {
    orientation: 'portrait',
    size: phones,
    description: 'Telefon hochkant',
    pages: [
      page({ rows: 24 }, [
        date([0, 0, 8, 1.6]),
        edition([8, 0, 4, 1.6]),
        rule([0, 1.8, 12, 1]),
        frontPage([0, 2.3, 12, 17]),
        account([0, 19.8, 12, 2.6]),
        heading('Zuletzt erschienen', [0, 23.4, 8, 1.2]),
        archiveLink([8, 23.4, 4, 1.2]),
        recentIssues([0, 25, 12, 6], 2.15),
        heading('Meldungen', [0, 31.6, 12, 1.2]),
        news([0, 33.2, 12, 10]),
        weather([0, 43.8, 12, 3.8]),
        heading('Für Sie', [0, 48.2, 12, 1.2]),
        offers([0, 49.8, 12, 7]),
        houseAd([0, 57.4, 12, 4.6]),
        ...footer([0, 62.6, 12, 1.6]),
      ]),
    ],
  },
  {
    orientation: 'landscape',
    size: phones,
    description: 'Telefon quer',
    pages: [
      page({ rows: 10 }, [
        frontPage([0, 0, 2.9, 10]),
        date([3.2, 0, 6.2, 1.6]),
        edition([9.4, 0, 2.6, 1.6]),
        rule([3.2, 1.9, 8.8, 1]),
        news([3.2, 2.4, 8.8, 7.6]),
        heading('Zuletzt erschienen', [0, 10.8, 8, 1.4]),
        archiveLink([8, 10.8, 4, 1.4]),
        recentIssues([0, 12.6, 12, 7.4], 4.1),
        account([0, 21, 5.9, 4]),
        weather([6.1, 21, 5.9, 4]),
        offers([0, 26, 12, 8]),
        houseAd([0, 35, 12, 5]),
        ...footer([0, 41, 12, 2]),
      ]),
    ],
  },
  {
    orientation: 'portrait',
    size: tablets,
    description: 'Tablet hochkant',
    pages: [
      page({ rows: 24 }, [
        date([0, 0, 8, 1.4]),
        edition([8, 0, 4, 1.4]),
        rule([0, 1.6, 12, 1]),
        frontPage([0, 2.2, 7, 14.6]),
        side(
          [7.3, 2.2, 4.7, 14.6],
          [
            weatherToday([0, 0, 4.7, 2.6]),
            news([0, 2.9, 4.7, 6.5]),
            account([0, 9.7, 4.7, 1.8]),
            houseAd([0, 11.7, 4.7, 2.9]),
          ],
        ),
        heading('Zuletzt erschienen', [0, 17.2, 8, 1]),
        archiveLink([8, 17.2, 4, 1]),
        recentIssues([0, 18.5, 12, 5], 4),
        heading('Für Sie', [0, 24, 8, 1]),
        offers([0, 25.3, 12, 5]),
        ...footer([0, 30.8, 12, 1.2]),
      ]),
    ],
  },
  {
    orientation: 'landscape',
    size: tablets,
    description: 'Tablet quer',
    pages: [
      page({ rows: 16 }, [
        frontPage([0, 0, 4.6, 15.6]),
        date([4.9, 0, 4, 1.3]),
        edition([9.2, 0, 2.8, 1.3]),
        rule([4.9, 1.5, 7.1, 1]),
        news([4.9, 2, 4, 13.4]),
        side(
          [9.2, 2, 2.8, 13.4],
          [
            weatherToday([0, 0, 2.8, 2.4]),
            account([0, 2.7, 2.8, 1.8]),
            heading('Für Sie', [0, 4.7, 2.8, 1]),
            offers([0, 5.8, 2.8, 4.6]),
            houseAd([0, 10.7, 2.8, 2.7]),
          ],
        ),
        heading('Zuletzt erschienen', [0, 16.2, 8, 1]),
        archiveLink([8, 16.2, 4, 1]),
        recentIssues([0, 17.6, 12, 6], 5.3),
        ...footer([0, 24, 12, 1.4]),
      ]),
    ],
  },
];

/** The home screen: today's front page first, everything else around it. */
export const today = { includes: ['looks'], breakpoints, templates: homeCells, grids: layouts };
