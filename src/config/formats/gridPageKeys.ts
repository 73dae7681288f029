import { Type } from '@sinclair/typebox';
import { closed, format, oneOf, open } from './schema';

export const gridSpacing = format(
  '/SchemaGridSpacing',
  closed({ rows: Type.Integer(), columns: Type.Integer() }, ['rows', 'columns']),
);

const fadeColor = Type.Union([Type.String(), Type.Array(Type.String())]);

/** What pages and the cells that scroll a grid of their own have in common. */
export const gridPageKeys = {
  columns: Type.Number(),
  rows: Type.Number(),
  gridSpacing,
  aspects: Type.Array(Type.String()),
  maxWidth: Type.Number(),
  visibleContentOffset: Type.Integer(),
  borderOpacity: Type.Number(),
  borderLocation: oneOf('top', 'bottom', 'top-bottom'),
  borderGradientColor: open({ light: fadeColor, dark: fadeColor }),
};
