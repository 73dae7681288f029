/*
 * Lays out the home screen in five ways: two for upright phones, one for phones on their side and
 * two for tablets. `cell` makes a factory for each template in `homeCells`; the layouts then give
 * those factories a place and, where needed, a text or a link. Stories come from the news
 * functions, which build their own cells. Looks stay in the templates and positions here, and
 * `today` hands over both together.
 */
import { breakpoints, type Cell, page, phones, tablets } from './frame';
import { homeCells } from './homeCells';
import { newsColumn, newsPool, newsRow } from './homeNews';

/**
 * In units of the page's grid. Fractions are fine for cells made here, but `newsPool` needs whole
 * numbers.
 */
type Place = [x: number, y: number, columns: number, rows: number];
/**
 * Taken from the templates themselves, so a stale name fails to compile as long as `homeCells`
 * keeps its names as literal types.
 */
type Name = (typeof homeCells)[number]['name'];

/**
 * Works in two steps: first template and content type, then the place. `date([0, 0, 8, 1.6])`
 * gives x 0, y 0, 8 columns and 1.6 rows with the template `date`. `more` is spread last, so its
 * keys win over the others.
 */
const cell =
  (template: Name, contentType: string) =>
  ([x, y, columns, rows]: Place, more: object = {}): Cell => ({ x, y, columns, rows, contentType, template, ...more });

const date = cell('date', 'text');
const edition = cell('edition', 'text');
const frontPage = cell('frontPage', 'publication');
const recentIssues = cell('recentIssues', 'publicationList');
/**
 * `part` has a parameter of the same name that hides this function, which is why it goes through
 * `cell` directly.
 */
const heading = (text: string, place: Place) => cell('heading', 'text')(place, { text });
/**
 * `navigateTo` is the name of a target inside the app, not a web address like `destUrl` in the
 * offer.
 */
const more = (text: string, navigateTo: string, place: Place) =>
  cell('more', 'link')(place, { linkConfig: { text, navigateTo } });
/** A heading, and on its line the way to more of it. */
const part = (heading: string, text: string, navigateTo: string, y: number, height: number): Cell[] => [
  cell('heading', 'text')([0, y, 7, height], { text: heading }),
  more(text, navigateTo, [7, y, 5, height]),
];
/**
 * Gives two cells, so callers spread it. The heading takes 7 columns and the link 5, which fills
 * all 12; it therefore does not fit into a narrower column.
 */
const news = (y: number, height: number) => part('Nachrichten', 'Alle Nachrichten', 'nachrichten', y, height);
const archive = (y: number, height: number) => part('Zuletzt erschienen', 'Alle Ausgaben', 'ausgaben', y, height);
const account = cell('account', 'grid');
const offers = cell('offers', 'linkList');
const weather = cell('weather', 'weather');
const brochures = cell('brochures', 'supplements');
const houseAd = cell('houseAd', 'ad');
/**
 * Placed through `footer`, which draws a rule along its upper edge.
 */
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

/** `newsRows` is the height of a story below the first. */
const upright = (size: string, rows: number, newsRows: number) => {
  // The row where the stories end: the pool starts at 22, its first story takes 8, and four more
  // follow. With `newsRows` 3 that is 42, with 4 it is 46. The 30 and the 4 repeat the arguments
  // of `newsPool` below, so they must change with them, or the weather and all that follows would
  // overlap the stories or leave a gap.
  const end = 30 + 4 * newsRows;
  // With `newsRows` 3 the imprint ends at 42 + 39.6 + 1.6 = 83.2, about three and a half screens
  // of 24 rows.
  return {
    orientation: 'portrait',
    size: [size],
    description: `Telefon hochkant, ${size}`,
    pages: [
      page({ rows }, [
        date([0, 0, 8, 1.6]),
        edition([8, 0, 4, 1.6]),
        rule([0, 1.8, 12, 1]),
        frontPage([0, 2.3, 12, 17]),
        ...news(20.2, 1.4),
        newsPool(0, 22, 12, 8, newsRows, 4),
        weather([0, end + 0.6, 12, 3.8]),
        account([0, end + 5, 12, 2.6]),
        ...archive(end + 8.4, 1.2),
        recentIssues([0, end + 10, 12, 6]),
        heading('Für Sie', [0, end + 16.8, 12, 1.2]),
        offers([0, end + 18.4, 12, 6.2]),
        heading('Prospekte der Woche', [0, end + 25.2, 12, 1.2]),
        brochures([0, end + 26.8, 12, 7]),
        houseAd([0, end + 34.4, 12, 4.6]),
        ...footer([0, end + 39.6, 12, 1.6]),
      ]),
    ],
  };
};

/**
 * Places inside `side` count from the column's own corner, not from the page: on upright tablets
 * the last link ends at 13.8 + 0.8 = 14.6, just the column's height. The inner grid of
 * `newsColumn` has `lead` + 2 × `row` rows, 5 + 6 = 11 there, the same as its place. On tablets on
 * their side it is 12 in a place of 12.2, so its rows come out slightly higher than those of the
 * page.
 */
const layouts = [
  // Fewer rows to a screen make each of them higher, so that small phones cut no line.
  upright('largeSmartphone', 24, 3),
  upright('smallSmartphone', 19, 4),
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
        newsRow(3.2, 2.4, 8.8, 6.4),
        more('Alle Nachrichten', 'nachrichten', [3.2, 8.9, 8.8, 1.1]),
        ...archive(10.8, 1.4),
        recentIssues([0, 12.6, 12, 7.4]),
        account([0, 21, 5.9, 4]),
        weather([6.1, 21, 5.9, 4]),
        offers([0, 26, 12, 8]),
        brochures([0, 35, 12, 8]),
        houseAd([0, 44, 12, 5]),
        ...footer([0, 50, 12, 2]),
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
            weather([0, 0, 4.7, 2.4]),
            newsColumn({ x: 0, y: 2.7, columns: 4.7, rows: 11 }, 5, 3),
            more('Alle Nachrichten', 'nachrichten', [0, 13.8, 4.7, 0.8]),
          ],
        ),
        ...archive(17.2, 1),
        recentIssues([0, 18.5, 12, 5]),
        heading('Für Sie', [0, 24, 8, 1]),
        offers([0, 25.3, 12, 5]),
        heading('Prospekte der Woche', [0, 31, 12, 1]),
        brochures([0, 32.3, 12, 5]),
        ...footer([0, 38, 12, 1.2]),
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
        newsColumn({ x: 4.9, y: 2, columns: 4, rows: 12.2 }, 6, 3),
        more('Alle Nachrichten', 'nachrichten', [4.9, 14.4, 4, 0.9]),
        side(
          [9.2, 2, 2.8, 13.4],
          [
            weather([0, 0, 2.8, 2.4]),
            account([0, 2.7, 2.8, 1.8]),
            heading('Für Sie', [0, 4.7, 2.8, 1]),
            offers([0, 5.8, 2.8, 4.6]),
            houseAd([0, 10.7, 2.8, 2.7]),
          ],
        ),
        ...archive(16.2, 1),
        recentIssues([0, 17.6, 12, 6]),
        heading('Prospekte der Woche', [0, 24, 12, 1]),
        brochures([0, 25.4, 12, 6]),
        ...footer([0, 32, 12, 1.4]),
      ]),
    ],
  },
];

/** The home screen: today's front page first, everything else around it. */
export const today = { includes: ['looks'], breakpoints, templates: homeCells, grids: layouts };
