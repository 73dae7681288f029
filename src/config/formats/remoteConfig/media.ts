/*
 * Describes the media parts of the remote configuration: the article gallery, the podcast feeds
 * with their screen, and the advertisements that stand between list items. The formats are plain
 * values put together from shared colour, text and cell pieces while the module loads, so a local
 * piece has to stand above the format that takes it in. `podcast` and `listAd` also give the types
 * that readers import.
 */
import { type Static, Type } from '@sinclair/typebox';
import { gridAd } from '../cells/ad';
import { fadeKeys } from '../cells/gridPageKeys';
import { gridHtml } from '../cells/html';
import { closed, oneOf, open } from '../schema';
import { colorDef, containerTitle, paddingMargin, resizeMode } from '../shared';
import { textBlockKeys } from '../textBlock';
import { headerButtons } from './headerButtons';

const thumbBorder = closed({ width: Type.Number(), color: colorDef, radius: Type.Number() }, [
  'width',
  'color',
  'radius',
]);
const indicator = closed(
  { size: Type.Number(), distance: Type.Number(), colorActive: colorDef, colorInactive: colorDef },
  ['size', 'distance', 'colorActive', 'colorInactive'],
);

/** The full-screen image gallery of articles. */
export const gallery = closed(
  {
    backgroundColor: colorDef,
    title: Type.String(),
    zoomAllowed: Type.Boolean(),
    maxZoomFactor: Type.Number(),
    caption: closed(textBlockKeys, ['color', 'fontSize']),
    thumb: closed({ size: Type.Integer(), border: thumbBorder, resizeMode }, ['size', 'border', 'resizeMode']),
    pageControl: closed({ indicator }, ['indicator']),
    headerButtons,
  },
  ['backgroundColor', 'caption'],
);

/**
 * Open, so a feed may carry further keys without a warning, but one with a name alone logs `url:
 * missing`.
 */
const podcast = open({ name: Type.String(), url: Type.String(), featured: Type.Boolean() }, ['name', 'url']);
/** @public */
export type PodcastFeed = Static<typeof podcast>;
export const podcasts = Type.Array(podcast, { minItems: 1, uniqueItems: true });

/**
 * `updated` and its keys may be left out. An opacity given there has to lie from 0 to 1: both ends
 * pass, 1.5 is logged.
 */
export const podcastsUI = closed(
  {
    backgroundColor: colorDef,
    ...fadeKeys,
    episode: closed({ description: closed({ lines: Type.Number(), readmoreColor: colorDef }, ['lines']) }, [
      'description',
    ]),
    updated: closed({
      banner: Type.String(),
      opacity: Type.Number({ minimum: 0, maximum: 1 }),
      backgroundColor: Type.String(),
    }),
  },
  ['backgroundColor'],
);

/**
 * `adConfig` and `htmlConfig` are both optional whatever `contentType` says, so the format does
 * not tie one to the other.
 */
const adKeys = {
  contentType: oneOf('ad', 'html'),
  height: Type.Number(),
  adConfig: gridAd,
  htmlConfig: gridHtml,
  padding: paddingMargin,
  margin: paddingMargin,
  containerTitle,
  imageRatio: Type.Number(),
  backgroundColor: colorDef,
};
const listAd = closed(adKeys, ['contentType', 'height']);
/** An entry that stands between the items of a list. */
export type ListAd = Static<typeof listAd>;

/**
 * The direction is due here, while an entry under `podcasts` or `episodes` that names one logs an
 * unknown key.
 */
const linkListAd = closed({ ...adKeys, scrollDirection: oneOf('horizontal', 'vertical') }, [
  'contentType',
  'height',
  'scrollDirection',
]);

export const ads = closed({
  podcasts: Type.Array(listAd, { minItems: 1 }),
  episodes: Type.Array(listAd, { minItems: 1 }),
  linkList: Type.Array(linkListAd, { minItems: 1 }),
});
