/*
 * Describes a screen for podcasts, one picture gallery and a list of further galleries. Small
 * factories turn a place of four numbers into a cell, `upright` and `across` set these cells on a
 * page, and `layout` ties a page to an orientation and to screen sizes. The places are plain
 * numbers, so a block that grows needs the blocks below it moved by hand.
 */
import { cardShadow, color, scrollButtons, serif } from '../look';
import { breakpoints, type Cell, page, phones, tablets } from './frame';

type Place = [x: number, y: number, columns: number, rows: number];

const card = { backgroundColor: color('card'), border: { radius: 12 }, shadow: cardShadow };
/**
 * Where this follows `serif` in a spread, its size and colour win over any that `serif` may set.
 */
const text = (fontSize: number, name: 'ink' | 'muted' | 'accent') => ({ fontSize, color: color(name) });

const heading = (title: string, [x, y, columns, rows]: Place): Cell => ({
  ...{ x, y, columns, rows },
  contentType: 'text',
  text: title,
  ...serif,
  ...text(20, 'ink'),
  alignItems: 'flex-end',
});

const podcast = (podcastName: string, [x, y, columns, rows]: Place): Cell => ({
  ...{ x, y, columns, rows },
  contentType: 'podcasts',
  ...card,
  podcastName,
  layout: {
    contentBox: { padding: 12 },
    title: { ...serif, ...text(18, 'ink') },
    description: { ...text(13, 'muted'), lines: 3 },
    metadata: text(12, 'accent'),
    icon: { size: 56, color: '#ffffff' },
  },
});

const pictures = ['harbour-5', 'hills-7', 'bridge-3', 'market-9', 'snow-2'];

const gallery = ([x, y, columns, rows]: Place): Cell => ({
  ...{ x, y, columns, rows },
  contentType: 'gallery',
  images: pictures.map((picture) => `%ORIGIN%/galerien/${picture}.jpg`),
});

const galleries = ([x, y, columns, rows]: Place): Cell => ({
  ...{ x, y, columns, rows },
  contentType: 'galleryList',
  galleryListConfig: {
    listUrl: '%ORIGIN%/galerien/liste.json',
    item: {
      container: {
        space: 14,
        scrollButtons,
      },
      publication: { ...text(12, 'accent'), padding: { bottom: 4 } },
      title: { ...text(15, 'ink'), lines: 2, padding: { top: 6 } },
      icon: { name: 'images', size: 30, color: '#ffffff' },
    },
  },
});

/**
 * `Galerien` starts at row 16, just where the first screen of 16 rows ends. Between the blocks
 * above it lies a gap of 0.3: the first podcast ends at 1.5 + 3.4 = 4.9, and the second starts at
 * 5.2.
 */
const upright = page({ rows: 16 }, [
  heading('Podcasts', [0, 0, 12, 1.2]),
  podcast('hafenrunde', [0, 1.5, 12, 3.4]),
  podcast('glockenschlag', [0, 5.2, 12, 3.4]),
  heading('Bild der Woche', [0, 8.9, 12, 1.2]),
  gallery([0, 10.4, 12, 5]),
  heading('Galerien', [0, 16, 12, 1.2]),
  galleries([0, 17.5, 12, 4.4]),
]);

/** `rows` of them fill the screen. A podcast is so wide that its cover is a square, with the name at its lower edge. */
const across = (rows: number, podcastWidth: number) =>
  page({ rows }, [
    heading('Podcasts', [0, 0, 2 * podcastWidth, 1.2]),
    podcast('hafenrunde', [0, 1.5, podcastWidth, 6]),
    podcast('glockenschlag', [podcastWidth, 1.5, podcastWidth, 6]),
    heading('Bild der Woche', [2 * podcastWidth, 0, 12 - 2 * podcastWidth, 1.2]),
    gallery([2 * podcastWidth, 1.5, 12 - 2 * podcastWidth, 6]),
    heading('Galerien', [0, 7.6, 12, 1]),
    galleries([0, 8.8, 12, 3.2]),
  ]);

/**
 * Each grid holds a single page. What `across` places is 12 rows high, so with 6 rows to a screen
 * it takes two phone screens, and with 12 exactly one tablet screen.
 */
const layout = (orientation: string, size: string[], content: ReturnType<typeof page>) => ({
  orientation,
  size,
  description: orientation,
  pages: [content],
});

/** To hear and to see: podcasts and picture galleries. */
export const media = {
  breakpoints,
  headerButtons: { title: 'Hören & Sehen' },
  grids: [
    layout('portrait', [...phones, ...tablets], upright),
    layout('landscape', phones, across(6, 2.75)),
    layout('landscape', tablets, across(12, 2.25)),
  ],
};
