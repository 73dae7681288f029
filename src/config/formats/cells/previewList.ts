/*
 * Describes an overview of pages in three parts: a heading, the list with its rows, and the single
 * page with its own title and number. No key is required at any level written out here, so `{}`
 * fits and the reading code must supply what is missing.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';
import { alignItems, border, colorDef, fontFamily, justifyContent, paddingMargin, shadow } from '../shared';
import { textBlockKeys } from '../textBlock';

/** The overview of an edition's pages. */
export const gridPreviewlist = format(
  '/SchemaGridPreviewlist',
  closed({
    backgroundColor: colorDef,
    padding: paddingMargin,
    maxPageWidth: Type.Integer(),
    showInterstitials: Type.Boolean(),
    title: closed({ ...textBlockKeys, fontFamily, text: Type.String(), justifyContent, alignItems }),
    list: closed({
      padding: paddingMargin,
      row: closed({
        backgroundColor: colorDef,
        padding: paddingMargin,
        margin: paddingMargin,
        justifyContent,
        alignItems,
      }),
      backgroundColor: colorDef, // without effect
    }),
    page: closed({
      backgroundColor: colorDef,
      border,
      shadow,
      title: closed({ ...textBlockKeys, fontFamily }),
      number: closed({ ...textBlockKeys, fontFamily, text: Type.String() }),
    }),
    // Without effect
    alignItems,
    color: colorDef,
  }),
);
/**
 * Because the nested objects are optional too, a path such as `page.number.text` has to be read
 * with a check at each step.
 */
export type PreviewListConfig = Static<typeof gridPreviewlist>;
