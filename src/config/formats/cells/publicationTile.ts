/*
 * Defines the tile of an edition as a plain key map, so that each list can spread it, replace
 * single rows and choose its own required keys.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed } from '../schema';
import { alignItems, alignSelf, colorDef, icon, justifyContent, paddingMargin, shadow, stateIcon } from '../shared';
import { textBlockKeys } from '../textBlock';

const row = { ...textBlockKeys, stateIcon };
/**
 * `pubdaytitle` is built from `row` instead, and so has no icon or alignment keys of its own here.
 */
const pressableRow = { ...row, icon, justifyContent, alignItems, alignSelf };

/** The keys of an edition's tile: its cover and the text rows around it. */
export const publicationTileKeys = {
  height: Type.Number({ minimum: 0.1, maximum: 1 }),
  publicationtitle: closed({ ...pressableRow, format: Type.String() }),
  editiontitle: closed({ ...pressableRow, action: Type.String() }),
  pubdaytitle: closed({ ...row, format: Type.String() }),
  preview: closed({ shadow }),
  foldArea: closed({ height: Type.Number(), gradient: Type.Array(Type.String()) }),
  viewDefault: closed({ heightFactor: Type.Number(), backgroundColor: colorDef }),
  margin: paddingMargin,
  padding: paddingMargin,
};
/**
 * Nothing is required in this form, not even `height`; a given height must still lie between 0.1
 * and 1, both included.
 */
export const publicationTile = closed(publicationTileKeys);
export type PublicationTile = Static<typeof publicationTile>;
