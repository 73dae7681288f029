/*
 * Describes the bar of tabs: the bar itself, the spacing and icons of an element, and the look of
 * a tab in its two states. All four parts are required.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, oneOf } from './schema';
import { border, colorItem, icon, paddingMargin, textStyleKeys } from './shared';

/**
 * Used for both active and inactive, so neither inherits from the other and each has to give its
 * own background, colour and font size. The last two are not declared here and have to come from
 * textStyleKeys.
 */
const tab = closed(
  {
    ...textStyleKeys,
    backgroundColor: colorItem,
    border,
    opacity: Type.Number(),
  },
  ['backgroundColor', 'color', 'fontSize'],
);

/** The tabs above the pages of a grid. */
export const pageBar = closed(
  {
    bar: closed(
      {
        backgroundColor: colorItem,
        height: Type.Number(),
        justify: oneOf('flex-start', 'flex-end', 'center', 'stretch', 'baseline'),
      },
      ['backgroundColor', 'height', 'justify'],
    ),
    element: closed({ padding: paddingMargin, margin: paddingMargin, iconLeft: icon, iconRight: icon }, [
      'padding',
      'margin',
    ]),
    active: tab,
    inactive: tab,
  },
  ['bar', 'element', 'active', 'inactive'],
);
export type PageBarConfig = Static<typeof pageBar>;
