/*
 * Describes a search input as a frame around a text field, with an icon on either side and a
 * separator. No key is required.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';
import { border, colorDef, fontFamily, frame, icon, justifyContent, paddingMargin } from '../shared';
import { textBlockKeys } from '../textBlock';

/** The input of a search. */
export const gridSearchBar = format(
  '/SchemaGridSearchBar',
  closed({
    frame,
    text: closed({
      ...textBlockKeys,
      fontFamily,
      placeholder: Type.String(),
      placeholderColor: colorDef,
      justifyContent,
    }),
    iconLeft: icon,
    iconRight: icon,
    separator: closed({ width: Type.Number(), height: Type.Number(), color: colorDef }, ['width', 'height', 'color']),
    // Without effect: the box takes them from `frame`
    maxWidth: Type.Number(),
    height: Type.Number(),
    border,
    backgroundColor: colorDef,
    margin: paddingMargin,
  }),
);
/**
 * A given `separator` has its width, height and colour together, so code that has checked for it
 * needs no further checks on those three.
 */
export type SearchBarConfig = Static<typeof gridSearchBar>;
