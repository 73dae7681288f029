/*
 * Describes two lists of media, galleries and videos, which are loaded from a `listUrl` and shown
 * with one item layout each. Both layouts are put together from the same key groups and differ in
 * which keys they require.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';
import { border, colorDef, icon, paddingMargin, scrollButtons, shadow } from '../shared';

const textKeys = { fontSize: Type.Number(), color: colorDef, padding: paddingMargin };
/**
 * Extends the text keys with a line count, which the `publication` row does not have.
 */
const titleKeys = { ...textKeys, lines: Type.Integer() };
const containerKeys = {
  space: Type.Number(),
  backgroundColor: colorDef,
  border,
  padding: paddingMargin,
  scrollButtons,
  shadow,
};
/**
 * Spread into both item schemas, so a key added here becomes available to galleries and videos
 * alike.
 */
const itemKeys = {
  image: closed({ padding: paddingMargin, margin: paddingMargin }),
  icon,
  editionAccess: Type.String(),
  accessWithAnyEdition: Type.Boolean(),
};

/**
 * Requires `space` in the container and a colour for each text that is given.
 */
const galleryItem = closed(
  {
    ...itemKeys,
    container: closed(containerKeys, ['space']),
    title: closed(titleKeys, ['fontSize', 'color']),
    publication: closed(textKeys, ['fontSize', 'color']),
  },
  ['container', 'title'],
);
export const gridGalleryList = format(
  '/SchemaGridGalleryList',
  closed({ listUrl: Type.String(), item: galleryItem }, ['listUrl', 'item']),
);

/**
 * Looser than `galleryItem`: `space` and the text colours may be missing.
 */
const youtubeItem = closed(
  {
    ...itemKeys,
    container: closed(containerKeys),
    title: closed(titleKeys, ['fontSize']),
    publication: closed(textKeys, ['fontSize']),
  },
  ['container', 'title'],
);
export const gridYoutubeList = format(
  '/SchemaGridYoutubeList',
  closed({ listUrl: Type.String(), item: youtubeItem }, ['listUrl', 'item']),
);

/** A row of picture galleries or of videos; both have the same keys. */
export type MediaListConfig = Static<typeof gridGalleryList>;
