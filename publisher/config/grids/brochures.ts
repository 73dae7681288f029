import { color, serif } from '../look';
import type { Cell } from './frame';

const title = { fontSize: 13, color: color('ink'), textAlign: 'center', padding: { top: 6 } };

/** Brochures of the shops, side by side. They come from outside, whatever server the editions come from. */
export const brochures = {
  interface: 'cominto',
  url: '%ORIGIN%/prospekte/feed.xml',
  scrollview: { enabled: true, direction: 'horizontal', elements: 1 },
  image: { ratio: 'original', border: { radius: 8 } },
  title,
  space: 14,
};

/** Magazines that came with the paper: from its own server. */
export const magazines: Cell = {
  ...{ x: 0, y: 0, columns: 12, rows: 6 },
  contentType: 'supplements',
  supplementsConfig: {
    interface: 'zarn',
    type: 'magazin',
    scrollview: { enabled: false, direction: 'horizontal', elements: 1 },
    carousel: { widthFactor: 0.55, paginationDot: { color: color('accent') } },
    titleFontSize: 14,
    title: { ...title, ...serif, fontSize: 15 },
    image: { ratio: 'original' },
    space: 20,
  },
};

const service = { host: '%ORIGIN%/prospekte/', key: 'morgenglocke', slot: 1, config: 1, targetBlank: false };

export const widget: Cell = {
  ...{ x: 0, y: 6.3, columns: 12, rows: 5.7 },
  contentType: 'ruvivo',
  containerTitle: {
    text: 'Prospekte in Ihrer Nähe',
    ...serif,
    fontSize: 20,
    color: color('ink'),
    padding: { bottom: 8 },
  },
  ruvivoConfig: { android: service, ios: service, ratio: 'original', elementCount: 1, space: 14 },
};

const text = { fontSize: 15, color: color('ink'), textAlign: 'center', margin: { vertical: 6 } };

/** What stands in place of a service until the reader agrees to it. */
export const consentInfo = [
  {
    type: 'default',
    frame: {
      backgroundColor: color('card'),
      border: { radius: 12 },
      justifyContent: 'center',
      alignItems: 'center',
    },
    info: { ...text, text: 'Die Prospekte kommen von einem anderen Anbieter.', padding: { horizontal: 24 } },
    link: { ...text, text: 'Einstellungen zum Datenschutz', color: color('accent') },
    activate: { ...text, text: 'Prospekte anzeigen', color: color('accent'), fontWeight: 'bold' },
  },
];
