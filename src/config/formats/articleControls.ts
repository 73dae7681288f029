/*
 * Declares the shapes of the settings for an article's controls: image count, reading progress,
 * audio player and text size. Each shape is a TypeBox schema built with closed, whose optional
 * second argument names the keys that must be present. The exported types are derived from the
 * schemas through Static, so a key that is added or changed in a schema reaches the compiler
 * without a second edit.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed } from './schema';
import { border, colorDef, fontStyle, fontWeight, icon, paddingMargin, textDecorationLine } from './shared';
import { textBlockKeys } from './textBlock';

/** The number of images on the gallery button. */
export const badge = closed(
  {
    backgroundColor: colorDef,
    text: closed({ fontSize: Type.Number(), fontWeight, fontStyle, color: colorDef }, ['fontSize', 'color']),
  },
  ['backgroundColor', 'text'],
);
export type ArticleBadge = Static<typeof badge>;

/** The number of images over the lead image. */
export const imageInfo = closed(
  {
    backgroundColor: colorDef,
    top: Type.Number(),
    bottom: Type.Number(),
    left: Type.Number(),
    right: Type.Number(),
    border,
  },
  ['backgroundColor'],
);

/**
 * All three keys are required, so a config that turns the bar off with enabled: false still has to
 * give a height and a colour.
 */
export const readProgress = closed({ enabled: Type.Boolean(), height: Type.Number(), backgroundColor: colorDef }, [
  'enabled',
  'height',
  'backgroundColor',
]);

/**
 * No list of required keys, so play: {} fits. Code that draws an icon has to cope with a missing
 * name, size or color.
 */
const playerIcon = closed({ name: Type.String(), size: Type.Number(), color: colorDef });
/**
 * Has time on top of the keys of playerIcon. Just backward and forward use it, so a time under
 * play or pause counts as an unknown key.
 */
const skipIcon = closed({ name: Type.String(), size: Type.Number(), color: colorDef, time: Type.Number() });

/** The player for an article's audio file. */
export const audioView = closed(
  {
    frame: closed({ width: Type.Number(), height: Type.Number(), backgroundColor: colorDef, border }),
    icons: closed(
      {
        play: playerIcon,
        pause: playerIcon,
        backward: skipIcon,
        forward: skipIcon,
        speedminus: playerIcon,
        speedplus: playerIcon,
        margin: paddingMargin,
        padding: paddingMargin,
        border,
      },
      ['play', 'pause'],
    ),
    timeText: closed({ ...textBlockKeys, width: Type.Number() }),
  },
  ['frame', 'icons', 'timeText'],
);
export type ArticleAudioView = Static<typeof audioView>;

/** The bar for the text size under the header. */
const fontSizeModal = closed(
  {
    height: Type.Number(),
    backgroundColor: colorDef,
    modalBackgroundColor: colorDef,
    sizesList: Type.Array(Type.Number()),
    text: closed({ ...textBlockKeys, label: Type.String() }),
    slider: closed({
      width: Type.Number(),
      maxWidth: Type.Number(),
      margin: paddingMargin,
      minTrackColor: colorDef,
      maxTrackColor: colorDef,
      thumbColor: colorDef,
    }),
    iconSmaller: icon,
    iconGreater: icon,
  },
  ['height', 'backgroundColor', 'sizesList', 'text', 'iconSmaller', 'iconGreater'],
);
/**
 * baseFontSize may leave the whole block out, so it can be undefined there. sizesList is required
 * but has no minimum length: an empty array fits.
 */
export type FontSizeModalConfig = Static<typeof fontSizeModal>;

/** The text size by kind of device, and how readers change it. */
export const baseFontSize = closed(
  {
    smartphone: Type.Number(),
    tablet: Type.Number(),
    web: Type.Number(), // without effect
    stepsModify: Type.Number(),
    reset: closed({ label: Type.String(), fontSize: Type.Number(), fontStyle, fontWeight, textDecorationLine }, [
      'label',
      'fontSize',
    ]),
    fontSizeModal,
  },
  ['smartphone', 'tablet', 'web', 'stepsModify'],
);
