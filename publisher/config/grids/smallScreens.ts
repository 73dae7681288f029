import { color, serif } from '../look';
import { breakpoints, everywhere, page } from './frame';

const full = { x: 0, y: 0, columns: 12, rows: 12 };

/** Help stays a web page, so that the editors can change it at any time. */
export const help = {
  breakpoints,
  headerButtons: { title: 'Hilfe' },
  grids: everywhere(
    page({ rows: 12 }, [{ ...full, contentType: 'web', webviewConfig: { url: '/konto/hilfe', showWait: true } }]),
  ),
};

export const pageOverview = {
  breakpoints,
  headerButtons: { title: 'Alle Seiten' },
  grids: everywhere(
    page({ rows: 12 }, [
      {
        ...full,
        contentType: 'previewList',
        previewlistConfig: {
          backgroundColor: color('page'),
          maxPageWidth: 220,
          list: { row: { justifyContent: 'center', margin: { bottom: 12 } } },
          page: {
            backgroundColor: color('card'),
            border: { radius: 4 },
            title: { fontSize: 13, color: color('muted'), textAlign: 'center' },
            number: { fontSize: 13, color: color('accent'), textAlign: 'center' },
          },
        },
      },
    ]),
  ),
};

/** Slides up over the screen. */
export const offer = {
  includes: ['looks'],
  breakpoints,
  grids: everywhere(
    page({ rows: 12, maxWidth: 560 }, [
      {
        x: 10.5,
        y: 0,
        columns: 1.5,
        rows: 1.5,
        contentType: 'close',
        closeConfig: { iconName: 'times', color: color('muted') },
      },
      {
        x: 0,
        y: 1.5,
        columns: 12,
        rows: 2,
        contentType: 'text',
        containerTitle: {
          text: 'Zwei Wochen gratis lesen',
          ...serif,
          fontSize: 26,
          fontWeight: 'bold',
          color: color('ink'),
        },
      },
      {
        x: 0,
        y: 4,
        columns: 12,
        rows: 1.6,
        contentType: 'link',
        linkConfig: { '@include': ['accentButton'], text: 'Zum Angebot', destUrl: '%ORIGIN%/konto/angebot' },
      },
    ]),
  ),
};
