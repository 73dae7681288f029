/*
 * Describes an icon with its colour and alignment; no key is required, so code that reads a
 * `CloseCellConfig` needs its own defaults.
 */
import { type Static, Type } from '@sinclair/typebox';
import { format, open } from '../schema';
import { alignItems, colorDef, justifyContent, textAlign } from '../shared';

export const gridClose = format(
  '/SchemaGridClose',
  open({
    iconName: Type.String(),
    iconSize: Type.Number(),
    color: colorDef,
    justifyContent,
    alignItems,
    textAlign,
  }),
);
export type CloseCellConfig = Static<typeof gridClose>;
