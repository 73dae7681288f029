/*
 * Describes the headers of screens: common keys for margins, background and the back button, and
 * rows of icons for the left and right side. The common keys are exported as a plain object, so
 * that other headers can spread them and add their own.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, open } from '../schema';
import { colorDef, paddingMargin, size, textStyleKeys } from '../shared';

/** Margins of a header from a screen size on. */
const headerBreak = closed({ size, margin: paddingMargin, headerButtons: closed({ margin: paddingMargin }) }, ['size']);

/** What the headers of the main screens, the PDF reader and the gallery have in common. */
export const headerKeys = {
  noborder: Type.Boolean(),
  headerHideOnScroll: Type.Boolean(),
  backgroundColor: colorDef,
  breaks: Type.Array(headerBreak),
  back: closed({
    ...textStyleKeys,
    margin: paddingMargin,
    iconSize: Type.Integer(),
    iconName: Type.String(),
    title: Type.String(),
  }),
};

/**
 * An icon needs a name and an action; the title and accessibilityLabel are optional.
 */
const headerIcon = closed(
  {
    iconName: Type.String(),
    action: Type.String(),
    iconSize: Type.Integer(),
    color: colorDef,
    title: Type.String(),
    sectionlist: Type.String(),
    accessibilityLabel: Type.String(),
    tag: Type.String(),
    '@include': Type.Array(Type.String()),
  },
  ['iconName', 'action'],
);
export type HeaderIcon = Static<typeof headerIcon>;

/**
 * A row that is given needs at least one icon, so an empty side is written by leaving the row out.
 * Two icons that agree in every key are rejected, but the same action with another title passes.
 */
export const headerButtonRow = closed(
  {
    margin: paddingMargin,
    padding: paddingMargin,
    icons: Type.Array(headerIcon, { minItems: 1, uniqueItems: true }),
  },
  ['icons'],
);

/**
 * Open and without required keys, so further entries next to the two rows pass unchecked.
 */
export const headerButtons = open({ ...headerKeys, leftNavBar: headerButtonRow, rightNavBar: headerButtonRow });
