/*
 * Holds the text formats that the onboarding and the consent dialog share. They are kept apart
 * from both so that each can import them without importing the other.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';
import {
  alignSelf,
  colorDef,
  fontKeys,
  fontStyle,
  fontWeight,
  paddingMargin,
  textAlign,
  textDecorationLine,
} from '../shared';

/**
 * A plain object rather than a finished format, so that users can spread it and choose their own
 * required keys. The font keys come first, so a key of the same name below would replace theirs.
 */
export const messageTextKeys = {
  ...fontKeys,
  text: Type.String(),
  color: colorDef,
  lineHeight: Type.Number(),
  maxWidth: Type.Number(),
  textAlign,
  alignSelf,
  margin: paddingMargin,
  padding: paddingMargin,
};
export const textStyle = format('/SchemaTextStyle', closed(messageTextKeys, ['text', 'color']));

/** A text, a text link or a button of the consent dialog. */
export const linkItem = format(
  '/SchemaLinkItem',
  closed(
    {
      font: Type.String(),
      label: Type.String(),
      fontSize: Type.Number(),
      url: Type.String(),
      type: Type.String(),
      'self-closing': Type.Boolean(),
      color: colorDef,
      fontWeight,
      fontStyle,
      textAlign,
      textDecorationLine,
      margin: paddingMargin,
      padding: paddingMargin,
      readmore: closed({ numberOfLines: Type.Integer(), color: colorDef }, ['numberOfLines', 'color']),
    },
    ['font', 'label', 'fontSize'],
  ),
);
export type LinkItem = Static<typeof linkItem>;
