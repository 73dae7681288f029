/*
 * Configures three screens that need little: a web page for help, a list of all pages as previews,
 * and an offer on a card. The first two fill their page with the single cell `full`. The offer
 * sets several cells on the lower half of a transparent page instead. `everywhere` turns a page
 * into a list of grids, for given sizes where a second argument names them.
 */
import { color, serif } from '../look';
import { breakpoints, everywhere, page, phones, tablets } from './frame';

/**
 * Fits pages of 12 rows, as both of its users make; with another number of rows it would no longer
 * match the screen.
 */
const full = { x: 0, y: 0, columns: 12, rows: 12 };

/** Help stays a web page, so that the editors can change it at any time. */
export const help = {
  breakpoints,
  headerButtons: { title: 'Hilfe' },
  grids: everywhere(
    page({ rows: 12 }, [{ ...full, contentType: 'web', webviewConfig: { url: '/konto/hilfe', showWait: true } }]),
  ),
};

/**
 * The blank at the end of `Seite ` is needed, since the page number follows it directly.
 */
const overview = (size: string[], maxPageWidth: number) =>
  everywhere(
    page({ rows: 12 }, [
      {
        ...full,
        contentType: 'previewList',
        previewlistConfig: {
          backgroundColor: color('page'),
          maxPageWidth,
          list: { row: { justifyContent: 'center', margin: { bottom: 28 } } },
          page: {
            border: { radius: 4 },
            title: { fontSize: 14, fontWeight: '600', color: color('ink'), textAlign: 'center' },
            number: { text: 'Seite ', fontSize: 13, color: color('muted'), textAlign: 'center', margin: { bottom: 6 } },
          },
        },
      },
    ]),
    size,
  );

/**
 * `overview` returns a list, hence the two spreads. Phones and tablets are asked for separately
 * because the previews differ in width, 220 against 380.
 */
export const pageOverview = {
  breakpoints,
  headerButtons: { title: 'Alle Seiten' },
  grids: [...overview(phones, 220), ...overview(tablets, 380)],
};

/**
 * Keeps the offer's cells short. Its card starts at 5.7 and is 6.3 high, so it ends at row 12, the
 * lower edge. Contents keep 0.6 from both sides: the close button ends at 10.2 + 1.2 = 11.4, as do
 * the links at 0.6 + 10.8.
 */
const place = (x: number, y: number, columns: number, rows: number) => ({ x, y, columns, rows });

/** A card that slides up over the screen. */
export const offer = {
  includes: ['looks'],
  breakpoints,
  grids: everywhere({
    ...page({ rows: 12, maxWidth: 560 }, [
      { ...place(0, 5.7, 12, 6.3), contentType: 'empty', backgroundColor: color('card'), border: { radius: 16 } },
      {
        ...place(0.6, 5.9, 9.4, 1),
        contentType: 'text',
        text: 'Zwei Wochen gratis lesen',
        ...serif,
        fontSize: 22,
        color: color('ink'),
        alignItems: 'center',
        adjustsFontSizeToFit: true,
      },
      {
        ...place(10.2, 5.9, 1.2, 1),
        contentType: 'close',
        closeConfig: { iconName: 'times', color: color('muted'), justifyContent: 'center', alignItems: 'flex-end' },
      },
      {
        ...place(0.6, 7, 10.8, 2.4),
        contentType: 'link',
        linkConfig: {
          imageUrl: 'bilder/angebot.jpg',
          description: 'Alle Lokalausgaben und die Beilage am Wochenende. Danach endet das Angebot von selbst.',
          destUrl: '%ORIGIN%/konto/angebot',
          layout: {
            description: { fontSize: 14, color: color('muted') },
            contentBox: { padding: { left: 12 }, image: { border: { radius: 10 } } },
            forceSquare: true,
          },
        },
      },
      {
        ...place(0.6, 10.1, 10.8, 1),
        contentType: 'link',
        linkConfig: { '@include': ['accentButton'], text: 'Zum Angebot', destUrl: '%ORIGIN%/konto/angebot' },
      },
    ]),
    backgroundColor: 'transparent',
  }),
};
