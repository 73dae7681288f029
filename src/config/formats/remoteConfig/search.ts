/*
 * Describes the search: the query sent to the server and the look of the bar, the result count and
 * the result rows. A row is a `resultItem` with a list of elements, and the row format is nested
 * in `ui`, which joins `query` in the exported `search`. The types for the query, the rows and
 * their elements are taken from the same values, so a changed key changes both the check and the
 * types.
 */
import { type Static, Type } from '@sinclair/typebox';
import { gridSearchBar } from '../cells/searchBar';
import { gridSearchResultCount } from '../cells/searchResultCount';
import { closed, oneOf, open } from '../schema';
import { border, colorDef, paddingMargin, resizeMode, textStyleKeys } from '../shared';

/**
 * `keepSearching`, `status` and `section` may be left out. Only an undefined value counts as
 * missing, so `onlyWithImage: false` meets the list of required keys.
 */
const query = closed(
  {
    url: Type.String(),
    blocksize: Type.Integer(),
    keepSearching: Type.Boolean(),
    channel: Type.String(),
    stylesheet: Type.String(),
    locale: Type.String(),
    onlyWithImage: Type.Boolean(),
    status: Type.String(),
    section: Type.String(),
  },
  ['url', 'blocksize', 'channel', 'stylesheet', 'locale', 'onlyWithImage'],
);

export type SearchQueryConfig = Static<typeof query>;

/** One part of a result row: a picture, a date, a text. */
const resultElement = closed(
  {
    ...textStyleKeys,
    type: oneOf('image', 'publication', 'title', 'text', 'editionpage'),
    format: Type.String(),
    lines: Type.Number(),
    highlightedColor: colorDef,
    widthFactor: Type.Number(),
    margin: paddingMargin,
    padding: paddingMargin,
    maxWidth: Type.Number(),
    space: Type.Number(),
    border,
    resizeMode,
    defaultIconUrl: Type.Union([Type.String(), Type.Null()]),
    defaultIconName: Type.String(),
  },
  ['type'],
);
export type SearchResultElement = Static<typeof resultElement>;

/**
 * `elements` is due but may be empty; an element within it needs no more than its `type`.
 */
const resultItem = closed(
  {
    height: Type.Number(),
    margin: paddingMargin,
    padding: paddingMargin,
    border,
    backgroundColor: colorDef,
    archiveButtonColor: colorDef,
    archiveButtonColorUnset: colorDef,
    archiveButtonIconColor: colorDef,
    elements: Type.Array(resultElement),
    image: closed({ show: Type.Boolean() }),
    deleteIcon: Type.Boolean(),
    bookmarkIcon: Type.Boolean(),
    readIcon: Type.Boolean(),
  },
  ['height', 'elements'],
);

/** Rows of the search results and of the bookmarks. */
const searchResult = closed(
  {
    item: resultItem,
    separator: closed({
      height: Type.Number(),
      backgroundColor: colorDef,
      margin: paddingMargin,
      padding: paddingMargin,
    }),
  },
  ['item'],
);
export type SearchResultConfig = Static<typeof searchResult>;

/**
 * The objects built from these keys are open: a further key in `title` passes unlogged, while
 * `lines: '2'` is logged as the wrong type.
 */
const lineKeys = { lines: Type.Number(), fontSize: Type.Number() };
/** The caption that names where a hit appeared. */
const editionPage = open({
  ...lineKeys,
  prefix: Type.String(),
  edition: Type.Boolean(),
  page: Type.Boolean(),
  separator: Type.String(),
});

/**
 * No key is required. `defaultIconUrl` admits only null at this level, whereas a row element takes
 * a text or null.
 */
const ui = closed({
  searchBarConfig: gridSearchBar,
  searchResultCountConfig: gridSearchResultCount,
  accessible: Type.String(),
  imagewidth: Type.Number(),
  archiveButtonColor: colorDef,
  archiveButtonIconColor: colorDef,
  editionPage,
  title: open(lineKeys),
  text: open(lineKeys),
  publication: open(lineKeys),
  margin: paddingMargin,
  defaultIconName: Type.String(),
  defaultIconUrl: Type.Null(),
  searchResult,
});

/**
 * Key names are case-sensitive: a document with `ui` instead of `UI` logs `UI` as missing and `ui`
 * as unknown.
 */
export const search = closed({ query, UI: ui }, ['query', 'UI']);
export type SearchConfig = Static<typeof search>;
