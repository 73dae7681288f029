/*
 * Describes a link by its target, its texts and its look, kept in separate groups and merged in
 * `gridLink`. No key of the link is required, so an empty object also fits and the reading code
 * has to decide what to show. The nested parts are stricter where half a value would be of no use,
 * as with a page query or a gradient.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';
import {
  alignItems,
  border,
  colorDef,
  justifyContent,
  paddingMargin,
  rect,
  resizeMode,
  shadow,
  textStyleKeys,
} from '../shared';
import { textBlockKeys } from '../textBlock';

/**
 * Shared by title, description and metadata; whichever of them is given must name its `color`.
 */
export const gridLinkLayoutElement = format(
  '/SchemaGridLinkLayoutElement',
  closed(
    {
      ...textStyleKeys,
      lines: Type.Integer(),
      justifyContent,
      flex: Type.Number(),
      padding: paddingMargin,
      margin: paddingMargin,
      rect,
    },
    ['color'],
  ),
);

/**
 * The gradient may be left out, but once given it needs both `opacity` and `colors`.
 */
const contentBox = closed({
  padding: paddingMargin,
  backgroundColor: colorDef,
  border,
  shadow,
  image: closed({
    border,
    margin: paddingMargin,
    widthFactor: Type.Number(),
    resizeMode,
    rect,
    gradient: closed({ opacity: Type.Number(), colors: Type.Array(Type.String()) }, ['opacity', 'colors']),
  }),
});

/** The look of a link with a picture. */
const layout = closed({
  title: gridLinkLayoutElement,
  description: gridLinkLayoutElement,
  metadata: gridLinkLayoutElement,
  forceSquare: Type.Boolean(),
  shadow: Type.String(),
  contentBox,
  resizeMode,
  imageBackgroundColor: colorDef,
});

/**
 * The schema lets several targets stand side by side, so which one wins is up to the code that
 * follows the link. `regex` is checked as a string, not as a valid pattern.
 */
const target = {
  destUrl: Type.String(),
  navigateTo: Type.String(),
  navigateToEditionList: Type.Boolean(),
  navigateToCalendar: Type.Boolean(),
  navigateToDuration: Type.Boolean(),
  jumpToPageQuery: closed({ field: Type.String(), regex: Type.String() }, ['field', 'regex']),
  openExternal: Type.Boolean(),
  sharingAllowed: Type.Boolean(),
  webTitle: Type.String(),
  javaScriptEnabled: Type.Boolean(),
};

/**
 * Each alternate is independent of its main text: `alternateTitle` may be given without `title`.
 */
const texts = {
  text: Type.String(),
  multitext: Type.String(),
  alternateText: Type.String(),
  logoutText: Type.String(),
  alternateLogoutText: Type.String(),
  title: Type.String(),
  alternateTitle: Type.String(),
  description: Type.String(),
  alternateDescription: Type.String(),
  metadata: Type.String(),
  alternateMetadata: Type.String(),
  format: Type.String(),
};

/** A link: with a `text` a text link, otherwise a picture with texts beside it. */
export const gridLink = format(
  '/SchemaGridLink',
  closed({
    ...target,
    ...texts,
    ...textBlockKeys,
    adjustsFontSizeToFit: Type.Boolean(),
    isButtonStyle: Type.Boolean(),
    justifyContent,
    alignItems,
    borderRadius: Type.Number(),
    iconName: Type.String(),
    iconSize: Type.Number(),
    iconColor: colorDef,
    imageUrl: Type.String(),
    layout,
    dontShowInSingleEditionApp: Type.Boolean(),
  }),
);
export type LinkConfig = Static<typeof gridLink>;
