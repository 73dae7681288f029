/*
 * Describes the ads of an article as a TypeBox schema and takes the static type from the same
 * object, so a field changed in the schema changes in the type too. Tagged ads and the whole block
 * share one size schema.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed } from './schema';

const adSize = closed({ width: Type.Number(), height: Type.Number() });

const taggedAd = closed(
  {
    enabled: Type.Boolean(),
    tag: Type.String(),
    webUrl: Type.String(),
    addTagtoAdUrl: Type.String(),
    contentIsHTML: Type.Boolean(),
    width: Type.Number(),
    height: Type.Number(),
    // Without effect
    destinationUrl: Type.String(),
    size: adSize,
  },
  ['enabled', 'tag'],
);

/** Ads between the parts of an article. */
export const articleAds = closed(
  {
    showAdOnTagList: Type.Array(taggedAd),
    webUrl: Type.String(),
    destinationUrl: Type.String(),
    contentIsHTML: Type.Boolean(),
    size: adSize,
    capture: Type.Boolean(), // without effect
  },
  ['showAdOnTagList'],
);
export type ArticleAds = Static<typeof articleAds>;
