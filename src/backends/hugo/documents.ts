/*
 * Gives types to the parts of the Hugo server's JSON that are read, and joins pages to their
 * files. Types check nothing at run time, so readers have to cope with missing members. Pages and
 * their files arrive in separate lists of one document, tied together by an id.
 */
import type { HugoInlayDefinition } from '@/foundation/records/edition';
import type { OneOrMany } from '../asList';

// What the app reads of the Hugo server's answers. Any of it may be missing.

type Id = string | number;

export type HugoEditionDef = {
  id: Id;
  sort?: number;
  name?: string;
  editioName?: string;
  comment?: string;
  trial?: boolean;
  default?: boolean;
  virtualEdition?: boolean;
  rangeStartDate?: string;
  rangeEndDate?: string;
};

/**
 * Media may be one object or a list, as may the boxes of a page and the pages of an issue, so they
 * need the same treatment before a loop.
 */
export type HugoBox = {
  type?: string;
  afnrA?: string;
  boxId?: Id;
  articleId?: Id;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  Media?: OneOrMany<{ type?: string; url?: string }>;
  meta?: { assetType?: string; assetExternalId?: string; assetTitle?: string };
};

export type HugoPage = {
  pageDocId?: Id;
  pageNumber?: number;
  pagination?: string;
  department?: string;
  originalPageWidth?: number;
  originalPageHeight?: number;
  updateTS?: Id;
  boxes?: OneOrMany<HugoBox>;
};

export type HugoEdition = {
  editionDefId: Id;
  editionId: Id;
  publicationDate?: string;
  updateTS?: Id;
  validFrom?: Id;
  validTo?: Id;
  inlayEditionDefs?: HugoInlayDefinition[];
  pages?: OneOrMany<HugoPage>;
};

export type HugoPageDoc = { id: Id; pageDocUrls?: { key?: string; url?: string; type?: string }[] };

/**
 * Ids are compared as text, so 17 finds "17". The check for undefined comes first because String
 * would turn it into the word "undefined", which could then be compared like an id. Without a list
 * or a match the result is undefined.
 */
export const findPageDoc = (pageDocs: HugoPageDoc[] | undefined, id: Id | undefined): HugoPageDoc | undefined =>
  id === undefined ? undefined : pageDocs?.find((pageDoc) => String(pageDoc.id) === String(id));

/** Issues with the addresses of their pages' files. */
export type HugoEditionsDocument = { count?: number; editions?: HugoEdition[]; pageDocs?: HugoPageDoc[] };

/**
 * Which members matter depends on the type: downloadHugoArticle takes the project id from an AUDIO
 * asset, and skips a PIC without an address or external id, as the latter names the file.
 */
export type HugoAsset = {
  type?: string;
  url?: string;
  meta?: { assetExternalId?: Id; assetCaption?: string; externalAudioProjectId?: Id };
};

export type HugoArticle = {
  articleId?: Id;
  title?: string;
  author?: string;
  department?: string;
  headline?: string;
  subline?: string;
  body?: string;
  assets?: HugoAsset[];
};
