/*
 * Describes the display of one edition in a cell and of several in a scrolling list. Both use the
 * same date row, so a change to it reaches the single cell's `publication` and the list's
 * `publicationtitle`.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format, oneOf } from '../schema';
import { alignItems, alignSelf, justifyContent, scrollButtons, shadow, stateIcon } from '../shared';
import { namedIcon, textBlockKeys } from '../textBlock';
import { publicationTileKeys } from './publicationTile';

const rowKeys = {
  ...textBlockKeys,
  justifyContent,
  alignItems,
  alignSelf,
  adjustsFontSizeToFit: Type.Boolean(),
  icon: namedIcon,
  stateIcon,
};
const dateRowKeys = { ...rowKeys, format: Type.String() };

export const gridPublication = format(
  '/SchemaGridPublication',
  closed({
    publication: closed(dateRowKeys, ['fontSize']),
    edition: closed({ ...rowKeys, action: Type.String() }, ['fontSize']),
    preview: closed({ shadow }),
  }),
);
export type PublicationCellConfig = Static<typeof gridPublication>;

/**
 * `publicationtitle` stands after the spread and so replaces the tile's own version, making
 * `textAlign`, `margin` and `format` required. Put before the spread, it would be lost.
 */
const element = closed(
  { ...publicationTileKeys, publicationtitle: closed(dateRowKeys, ['textAlign', 'margin', 'format']) },
  ['height'],
);

/**
 * `from` and `to` must both be whole numbers, but the schema does not compare them.
 */
export const gridPublicationList = format(
  '/SchemaGridPublicationList',
  closed(
    {
      scrolldirection: oneOf('horizontal', 'vertical'),
      elements: closed({ from: Type.Integer(), to: Type.Integer() }, ['from', 'to']),
      element,
      space: Type.Number(),
      scrollButtons,
    },
    ['scrolldirection', 'elements', 'element'],
  ),
);
export type PublicationListConfig = Static<typeof gridPublicationList>;
