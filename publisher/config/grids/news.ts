/*
 * Builds the configuration of the news screen: four variants by orientation and device size, each
 * with the same five pages behind one page bar. `variant` takes the measures of a `Shape`, hands
 * them to the factories that make the lists, and wraps the results in pages. Cells that need no
 * measures, such as `contents` and `topStories`, are built once and shared by the variants, so a
 * change to one shows in all four.
 */
import { color } from '../look';
import { sectionlist } from '../reader';
import { magazines, widget } from './brochures';
import { breakpoints, type Cell, page, phones, tablets } from './frame';
import { cardTeaser, filmTeaser, leadTeaser, rowTeaser, sectionTitle } from './teasers';
import { drawerHeight, weathertab } from './weather';

/**
 * The query is appended as it stands, so its parts must come ready joined with `&`. The counts in
 * it matter elsewhere: `stories` asks for 5, 5 and 3 articles and puts its titles at 5 and 10, so
 * another first count would shift both titles.
 */
const list = (query: string) => `%ORIGIN%/online/artikel/%EDITION%.xml?${query}`;

/**
 * `x` and `y` are fixed at 0, so this suits lists that begin at the top left corner. The defaults
 * fill a page of one row.
 */
const articles = (articleListConfig: object, columns = 12, rows = 1): Cell => ({
  ...{ x: 0, y: 0, columns, rows },
  contentType: 'articleList',
  articleListConfig,
});

/**
 * The body has no margin and the picture takes the full width, so the ad fills the 342 by 114
 * frame that `stories` gives it if the picture is three times as wide as high.
 */
const houseAd = `<!doctype html>
<meta name="viewport" content="width=device-width">
<body style="margin:0"><a href="%ORIGIN%/konto/angebot">
<img src="%ORIGIN%/config/bilder/anzeige.jpg" alt="Zwei Wochen gratis" style="width:100%"></a>`;

/** The stories of the day in one long list, under the names of the paper's parts. Heights are shares of the width. */
const stories = (lead: number, row: number) =>
  articles({
    urls: [list('anzahl=5'), list('ressort=Sport&anzahl=5'), list('ressort=Kultur&anzahl=3')],
    space: 14,
    layout: {
      contentBoxes: [
        { ...leadTeaser, indexFrom: 0, indexTo: 0, verticalHeightMultiplier: lead },
        { ...rowTeaser, verticalHeightMultiplier: row },
      ],
    },
    sections: [sectionTitle(5, 'Sport', 1), sectionTitle(10, 'Kultur')],
    adList: [
      {
        type: 'html',
        htmlConfig: { html: houseAd, size: { width: 342, height: 114 }, title: 'Anzeige' },
        position: 3,
        margin: { bottom: 14 },
      },
    ],
  });

/** Places of different sizes: the first story gets the room that it deserves. */
const pool = (columns: number, rows: number) => {
  const half = columns / 2;
  // Spread into the six places below the first, where it replaces the list's own `leadTeaser`.
  const small = { layout: { contentBox: cardTeaser } };
  // One large place and three lines of two small ones make seven, which matches `anzahl=7`; change
  // both together. With 12 columns the small ones start at x 0 and 6, and at y 5, 10 and 15.
  return articles(
    {
      url: list('ressort=Sport,Kultur,Wissen&anzahl=7'),
      direction: 'pool',
      space: 0,
      gridSpacing: { rows: 12, columns: 12 },
      layout: { contentBox: leadTeaser },
      cells: [
        { x: 0, y: 0, columns, rows: 5 },
        ...[0, 1, 2].flatMap((line) =>
          [0, half].map((x) => ({ x, y: 5 + line * 5, columns: half, rows: 5, ...small })),
        ),
      ],
      sections: [sectionTitle(0, 'Aus dem Sport'), sectionTitle(5, 'Kultur und Wissen', 0)],
    },
    columns,
    rows,
  );
};

/** A single article under the best ones. */
const reading: Cell = {
  ...{ x: 0, y: 9, columns: 12, rows: 3 },
  contentType: 'article',
  articleUrl: list('ressort=Kultur&anzahl=1'),
  layout: { contentBox: rowTeaser },
};

/**
 * `title` is spread again because a bare `title` would drop the other settings from `sectionlist`.
 * `sectionContainer` is replaced as a whole. The square brackets keep the words out of the date
 * pattern.
 */
const contents: Cell = {
  ...{ x: 0, y: 0, columns: 12, rows: 1 },
  contentType: 'sectionList',
  sectionlistConfig: {
    ...sectionlist,
    title: { ...sectionlist.title, dateFormat: '[Inhalt vom] D. MMMM' },
    sectionContainer: { margin: { horizontal: 16, bottom: 16 } },
  },
};

/**
 * Nine rows high, so that `reading` can follow at row 9. With `bestRows` 12 both fit on one
 * screen; with 9, on low phones, this fills the screen and `reading` lies below it.
 */
const topStories = articles(
  {
    url: list('anzahl=5'),
    count: 5,
    direction: 'horizontal-paged',
    space: 0,
    layout: { contentBox: filmTeaser },
  },
  12,
  9,
);

/**
 * Both states share size and weight, so a name keeps its width when it becomes active.
 */
const name = (colorName: 'accent' | 'muted') => ({
  color: color(colorName),
  backgroundColor: color('page'),
  fontSize: 16,
  fontWeight: 'bold',
});
const pageBar = {
  bar: { height: 44, backgroundColor: color('page'), justify: 'flex-start' },
  element: { padding: { horizontal: 12, vertical: 8 }, margin: 0 },
  active: name('accent'),
  inactive: name('muted'),
};

type Shape = {
  /**
   * Share of the width, like `row`: in a list 400 wide, 0.75 makes the first story 300 high.
   */
  lead: number;
  row: number;
  /** Rows to a screen: fewer make each of them higher, so that low screens cut no line. */
  rows?: number;
  /**
   * Rows to a screen for the page `Das Beste` alone; the others take `rows` or a fixed 1.
   */
  bestRows?: number;
  maxWidth?: number;
};

const variant = (orientation: string, size: string[], shape: Shape) => {
  // What is not picked out here stays in `options` and goes to all five pages; at present that is
  // just `maxWidth`. A new field of `Shape` must be named here unless `page` is meant to get it.
  const { lead, row, rows = 12, bestRows = 12, ...options } = shape;
  return {
    orientation,
    size,
    description: `Nachrichten, ${orientation}, ${size.join(', ')}`,
    pageBar,
    pages: [
      page({ name: 'Nachrichten', rows: 1, ...options }, [stories(lead, row)]),
      page({ name: 'Magazin', rows, ...options }, [pool(12, rows)]),
      page({ name: 'Das Beste', rows: bestRows, ...options }, [topStories, reading]),
      page({ name: 'Inhalt', rows: 1, ...options }, [contents]),
      page({ name: 'Prospekte', rows, ...options }, [magazines, widget]),
      // Nothing lies under the weather's drawer.
    ].map((one) => ({ ...one, padding: { horizontal: 16, top: 8, bottom: drawerHeight } })),
  };
};

/** Everything that the web site has today. */
export const news = {
  breakpoints,
  headerButtons: {
    title: 'Nachrichten',
    breaks: [{ size: { width: 0, height: 0 }, margin: { horizontal: 8 } }],
    rightNavBar: {
      icons: [
        {
          iconName: 'bookmark',
          iconSize: 24,
          color: color('accent'),
          action: 'merkzettel',
          accessibilityLabel: 'Merkzettel',
        },
        {
          iconName: 'list',
          iconSize: 24,
          color: color('accent'),
          action: 'TickerOrderScreen',
          accessibilityLabel: 'Ressorts ordnen',
        },
      ],
    },
  },
  weathertab,
  grids: [
    variant('portrait', phones, { lead: 0.75, row: 0.34 }),
    variant('landscape', phones, { lead: 0.28, row: 0.15, rows: 6, bestRows: 9 }),
    variant('portrait', tablets, { lead: 0.6, row: 0.22, maxWidth: 720 }),
    variant('landscape', tablets, { lead: 0.5, row: 0.17, maxWidth: 900 }),
  ],
};
