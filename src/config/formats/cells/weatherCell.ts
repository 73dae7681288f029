/*
 * Describes the weather in two parts: the small view in the grid and the detailed screen. Both
 * start from the same text keys, and the detailed screen adds a second colour for the night. The
 * schemas differ mostly in which of these keys they require, so the lists of required names matter
 * as much as the keys. Small parts come first and are put together in grid and details, which the
 * exported format then joins.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';
import { border, colorDef, paddingMargin, textStyleKeys } from '../shared';

const textKeys = { ...textStyleKeys, margin: paddingMargin };
/**
 * The margin is allowed but not required here, unlike in the title of the grid.
 */
const temperature = closed(textKeys, ['color', 'fontSize', 'textAlign']);

const grid = closed(
  {
    title: closed(textKeys, ['fontSize', 'margin', 'color']),
    content: closed(
      {
        justifyContent: Type.String(),
        curTemp: temperature,
        minMaxTemp: closed({ ...textKeys, iconnameUp: Type.String(), iconnameDown: Type.String() }, [
          'color',
          'fontSize',
          'textAlign',
        ]),
      },
      ['justifyContent', 'curTemp', 'minMaxTemp'],
    ),
  },
  ['title', 'content'],
);

/** Texts of the weather screen, which has colours of its own at night. */
const nightTextKeys = { ...textKeys, nightcolor: colorDef };
/**
 * Both backgrounds have to be given, so that neither day nor night is left without one; only the
 * border is optional.
 */
const nightBox = closed(
  {
    backgroundColor: colorDef,
    nightbackgroundColor: colorDef,
    opacity: Type.Number(),
    margin: paddingMargin,
    border,
  },
  ['backgroundColor', 'nightbackgroundColor', 'opacity', 'margin'],
);
/**
 * Used for sunrise and sunset alike, so a key required here is required twice in a document.
 */
const sunTime = closed({ ...nightTextKeys, iconname: Type.String() }, [
  'iconname',
  'fontSize',
  'margin',
  'color',
  'nightcolor',
]);
/**
 * Needs two icon names, one for the wind and one for its direction.
 */
const wind = closed({ ...nightTextKeys, iconname: Type.String(), iconnameDirection: Type.String() }, [
  'iconname',
  'iconnameDirection',
  'color',
  'nightcolor',
  'fontSize',
  'margin',
]);
/**
 * Here dayRangeColor is a plain string, whereas color and nightcolor follow the shared colour
 * schema. The margin can be left out.
 */
const day = closed(
  {
    ...nightTextKeys,
    weekdayFormat: Type.String(),
    height: Type.Number(),
    rangeHeight: Type.Number(),
    dayRangeColor: Type.String(),
  },
  ['fontSize', 'color', 'nightcolor', 'weekdayFormat', 'height', 'rangeHeight', 'dayRangeColor'],
);

/**
 * The weather format doesn't require details, but once they are given, title, content and forecast
 * must all be there.
 */
const details = closed(
  {
    title: closed(nightTextKeys, ['fontSize', 'margin', 'color', 'nightcolor']),
    content: closed(
      {
        tabletSizeFactor: Type.Number(),
        curTemp: closed(nightTextKeys, ['fontSize', 'color', 'nightcolor']),
        infoArea: nightBox,
        wind,
        sunrise: sunTime,
        sunset: sunTime,
      },
      ['tabletSizeFactor', 'curTemp', 'infoArea', 'wind', 'sunrise', 'sunset'],
    ),
    forecast: closed(
      { view: nightBox, title: closed(nightTextKeys, ['fontSize', 'color', 'nightcolor']), element: day },
      ['view', 'title', 'element'],
    ),
  },
  ['title', 'content', 'forecast'],
);

/** Today's weather in a cell (`grid`) and the screen that it opens (`details`). */
export const gridWeather = format(
  '/SchemaGridWeather',
  closed({ url: Type.String(), dateFormat: Type.String(), backgroundColor: colorDef, border, grid, details }, [
    'url',
    'grid',
  ]),
);
export type WeatherCellConfig = Static<typeof gridWeather>;
