/*
 * Describes the cell with the bookmarked articles, whose rows are those of articleItem.ts. No key
 * is required, and a cell without bookmarklistConfig may hold these keys itself.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format, open } from '../schema';
import { alignItems, border, colorDef, fontFamily, justifyContent, paddingMargin } from '../shared';
import { emptyList, textBlockKeys } from '../textBlock';
import { gridArticleItemConfig } from './articleItem';

/**
 * Built with open, so keys that aren't listed get through and a misspelt one goes unnoticed,
 * unlike in the closed block around it.
 */
const title = open({
  ...textBlockKeys,
  text: Type.String(),
  justifyContent,
  alignItems,
  border,
  adjustsFontSizeToFit: Type.Boolean(),
  fontFamily,
  shown: Type.Boolean(),
});

/** The list of bookmarked articles. */
export const gridBookmarklist = format(
  '/SchemaGridBookmarklist',
  closed({
    title,
    articleItemConfig: gridArticleItemConfig,
    emptyList,
    backgroundColor: colorDef,
    margin: paddingMargin,
    padding: paddingMargin,
    maxWidth: Type.Number(),
    maxPageWidth: Type.Integer(),
    alignItems,
    color: colorDef,
    list: open({}),
    page: open({}),
  }),
);
export type BookmarkListConfig = Static<typeof gridBookmarklist>;
