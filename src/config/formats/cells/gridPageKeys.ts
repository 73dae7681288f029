import { Type } from '@sinclair/typebox';
import { closed, format, oneOf, open } from '../schema';

export const gridSpacing = format(
  '/SchemaGridSpacing',
  closed({ rows: Type.Integer(), columns: Type.Integer() }, ['rows', 'columns']),
);

const fadeColor = Type.Union([Type.String(), Type.Array(Type.String())]);
/** Bands at the edges of a scrolling area, in which its content fades out. */
export const fadeKeys = {
  borderOpacity: Type.Number(),
  borderLocation: oneOf('top', 'bottom', 'top-bottom'),
  borderGradientColor: open({ light: fadeColor, dark: fadeColor }),
};

/** What pages and the cells that scroll a grid of their own have in common. */
export const gridPageKeys = {
  columns: Type.Number(),
  rows: Type.Number(),
  gridSpacing,
  aspects: Type.Array(Type.String()),
  maxWidth: Type.Number(),
  visibleContentOffset: Type.Integer(),
  ...fadeKeys,
};
