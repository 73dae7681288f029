/*
 * Composes the schema of the weather settings from the keys of a text block and derives the
 * matching type from it.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed } from './schema';
import { textBlockKeys } from './textBlock';

/**
 * Takes the same keys as `textBlock` but makes colour and size mandatory; city, temperature and
 * date share it.
 */
const text = closed(textBlockKeys, ['color', 'fontSize']);

/** The weather drawer at the bottom of a grid screen. */
export const weatherTab = closed(
  {
    url: Type.String(),
    imagename: closed({ tablet: Type.String(), phone: Type.String() }, ['tablet', 'phone']),
    buttonSize: closed({ width: Type.Number(), height: Type.Number() }, ['width', 'height']),
    distance: Type.Number(),
    city: text,
    temperature: text,
    date: text,
  },
  ['url', 'imagename', 'buttonSize', 'city', 'temperature', 'date'],
);
export type WeatherTabConfig = Static<typeof weatherTab>;
