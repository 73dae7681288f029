/*
 * Describes the settings of a circular progress display, of which `size`, `width` and `tintColor`
 * must be given. `CircleProgressConfig` is derived from the schema, so both change together.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';
import { colorDef } from '../shared';

export const gridCircleProgress = format(
  '/SchemaGridCircleProgress',
  closed(
    {
      size: Type.Number(),
      width: Type.Number(),
      tintColor: colorDef,
      backgroundWidth: Type.Number(),
      rotationAngle: Type.Number(),
      backgroundColor: colorDef,
      rotationStart: Type.Number(), // without effect
    },
    ['size', 'width', 'tintColor'],
  ),
);
export type CircleProgressConfig = Static<typeof gridCircleProgress>;
