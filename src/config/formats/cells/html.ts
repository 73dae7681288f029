import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';

/** A web page or a piece of HTML inside a cell. */
export const gridHtml = format(
  '/SchemaGridHtml',
  closed(
    {
      url: Type.String(),
      html: Type.String(),
      size: closed({ width: Type.Number(), height: Type.Number() }, ['width', 'height']),
      alignSelf: Type.String(),
      adid: Type.String(),
      capture: Type.Boolean(),
      title: Type.String(),
      javaScriptEnabled: Type.Boolean(),
      adId: Type.String(), // without effect
    },
    ['size'],
  ),
);
export type HtmlConfig = Static<typeof gridHtml>;
