/*
 * Describes a widget whose service settings are given per platform and can be varied per region.
 * The same service keys serve both levels: complete for the platform, partial for a region.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format, oneOf } from '../schema';
import { colorDef, textStyleKeys } from '../shared';

/**
 * A reader must expect 3 as well as '3' and convert before comparing.
 */
const numberOrText = Type.Union([Type.Number(), Type.String()]);

const serviceKeys = {
  host: Type.String(),
  key: Type.String(),
  slot: numberOrText,
  config: numberOrText,
  targetBlank: Type.Union([Type.Boolean(), Type.String()]),
};
/**
 * All five keys are required, so that a region has a complete set to fall back on.
 */
export const gridRuvivoOpsystem = format(
  '/SchemaGridRuvivoOpsystem',
  closed(serviceKeys, ['host', 'key', 'slot', 'config', 'targetBlank']),
);

/** A region leaves out what it shares with the others. */
const regionalService = closed(serviceKeys);
/**
 * An entry such as `name`, `region` and `ios: { slot: 3 }` is enough.
 */
const region = closed(
  {
    name: Type.String(),
    region: Type.String(),
    android: regionalService,
    ios: regionalService,
    web: regionalService,
  },
  ['name', 'region'],
);
export type RuvivoRegion = Static<typeof region>;

/** The brochure widget. */
export const gridRuvivo = format(
  '/SchemaGridRuvivo',
  closed(
    {
      android: gridRuvivoOpsystem,
      ios: gridRuvivoOpsystem,
      web: gridRuvivoOpsystem,
      regioMapping: Type.Array(region),
      ratio: Type.Union([oneOf('square', 'original'), Type.Number()]),
      elementCount: Type.Number(),
      space: Type.Number(),
      title: closed({ ...textStyleKeys, enabled: Type.Boolean(), padding: closed({ top: Type.Number() }) }, [
        'enabled',
      ]),
      headerShown: Type.Boolean(),
      sharingAllowed: Type.Boolean(),
      lang: Type.String(),
      color: colorDef,
    },
    ['android', 'ios', 'ratio', 'elementCount'],
  ),
);
/**
 * `web` is optional, unlike `android` and `ios`.
 */
export type RuvivoCellConfig = Static<typeof gridRuvivo>;
