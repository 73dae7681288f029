/*
 * Describes the header of a grid screen: a title, a row of buttons on either side and adjustments
 * for larger windows. No key is required at any level defined here, so an empty header passes and
 * readers need a default for what they use.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed } from './schema';
import { colorDef, paddingMargin } from './shared';
import { textBlock, textBlockKeys } from './textBlock';

/**
 * Serves both as the window size of a break and as the size of its logo.
 */
const dimensions = closed({ width: Type.Number(), height: Type.Number() });

/** Header settings for windows above a size. */
const headerBreak = closed({
  size: dimensions,
  margin: paddingMargin,
  headerButtons: closed({ margin: paddingMargin }),
  logo: dimensions,
});

const gridHeaderButton = closed({
  iconName: Type.String(),
  iconSize: Type.Number(),
  color: colorDef,
  action: Type.String(),
  accessibilityLabel: Type.String(),
  tag: Type.String(),
});

/**
 * Used for the left and the right side, so both take the same kinds of button.
 */
const buttonRow = closed({ icons: Type.Array(gridHeaderButton), padding: paddingMargin });

/** The header of a grid screen. */
export const gridHeader = closed({
  title: Type.Union([
    Type.String(),
    closed({
      text: Type.String(),
      title: textBlock,
      ...textBlockKeys, // without effect
    }),
  ]),
  backgroundColor: colorDef,
  noborder: Type.Boolean(),
  headerHideOnScroll: Type.Boolean(),
  breaks: Type.Array(headerBreak),
  leftNavBar: buttonRow,
  rightNavBar: buttonRow,
  // Without effect
  logo: closed({
    url: Type.String(),
    height: Type.Number(),
    width: Type.Number(),
    align: Type.String(),
    color: colorDef,
  }),
});
/**
 * The title is either a plain string or an object with its own text, so readers have to tell the
 * two apart before they use it.
 */
export type GridHeader = Static<typeof gridHeader>;
