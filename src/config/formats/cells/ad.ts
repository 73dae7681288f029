import { Type } from '@sinclair/typebox';
import { closed, format } from '../schema';

/** A picture that opens a web page. */
export const gridAd = format(
  '/SchemaGridAd',
  closed(
    {
      imageURL: Type.String(),
      destinationURL: Type.String(),
      imageRatio: Type.Number(),
      webViewTitle: Type.String(),
      javaScriptEnabled: Type.Boolean(),
    },
    ['imageURL', 'destinationURL'],
  ),
);
