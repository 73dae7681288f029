/*
 * Describes a line of styled text with border and alignment; `text` alone is required, since there
 * would be nothing to show without it.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';
import { alignItems, border, justifyContent } from '../shared';
import { textBlockKeys } from '../textBlock';

/** The line that counts the hits of a search. */
export const gridSearchResultCount = format(
  '/SchemaGridSearchResultCount',
  closed({ ...textBlockKeys, text: Type.String(), border, justifyContent, alignItems }, ['text']),
);
export type SearchResultCountConfig = Static<typeof gridSearchResultCount>;
