/*
 * Describes a cell that shows supplements, as a title, an image format and either scrolling or
 * paging settings built from the small schemas above it. The filter, the address and the carousel
 * are optional, whereas scrollview must be given.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format, oneOf } from '../schema';
import { border, colorDef, paddingMargin, scrollButtons, shadow, textStyleKeys } from '../shared';

const filter = closed({ attribute: Type.String(), value: Type.String() }, ['attribute', 'value']);
/**
 * A given scrollview has to state enabled even when it is false. The number of elements is an
 * integer, so 2.5 is reported.
 */
const scrollview = closed(
  {
    enabled: Type.Boolean(),
    direction: oneOf('horizontal', 'vertical'),
    elements: Type.Integer(),
    scrollButtons,
  },
  ['enabled', 'direction', 'elements'],
);
const carousel = closed({ widthFactor: Type.Number(), paginationDot: closed({ color: colorDef }, ['color']) }, [
  'widthFactor',
  'paginationDot',
]);

/**
 * The image may be left out, but one that is given needs its ratio.
 */
export const gridSupplements = format(
  '/SchemaGridSupplements',
  closed(
    {
      interface: oneOf('zarn', 'cominto', 'fcms'),
      url: Type.String(),
      type: oneOf('magazin', 'prospect'),
      filter: Type.Array(filter),
      scrollview,
      carousel,
      titleFontSize: Type.Integer(),
      title: closed({ ...textStyleKeys, padding: paddingMargin }, ['fontSize', 'color']),
      image: closed({ ratio: Type.String(), backgroundColor: colorDef, border, shadow }, ['ratio']),
      space: Type.Number(),
    },
    ['interface', 'scrollview', 'title', 'space'],
  ),
);
export type SupplementsCellConfig = Static<typeof gridSupplements>;
