/*
 * Describes the parsed JSON of the fCMS server: the edition definitions, the issue list, the page
 * list of an issue and a single article. The types are asserted on the parsed text and not checked
 * while running, so the code that reads them has to cope with absent values.
 */
import type { OneOrMany } from '../asList';

// What the app reads of the fCMS server's answers. Any of it may be missing.

type Id = string | number;
type Publication = { ident?: string };
type Picture = { id?: Id; url?: string; type?: string; width?: number; height?: number };

export type FcmsEdition = {
  id: Id;
  name?: string;
  shortcut?: string;
  editioName?: string;
  comment?: string;
  isMainEdition?: boolean;
  virtualEdition?: boolean;
  publication?: Publication;
  isDownloadPushActive?: boolean;
  isInfoPushActive?: boolean;
};

export type FcmsDefinitionsDocument = {
  editionList?: FcmsEdition[];
  supplementList?: unknown[];
  prospectList?: unknown[];
};

type FcmsSupplement = {
  id: Id;
  name?: string;
  publicationDay?: string;
  previewPicture?: Picture;
  mainUrl?: string;
};

/**
 * publicationDay and mainUrl are needed to read an issue. The last path segment of mainUrl becomes
 * the uuid, and the whole address is where the page list is asked for later.
 */
export type FcmsIssue = {
  edition: { id: Id };
  publicationDay: string;
  mainUrl: string;
  previewPicture?: Picture;
  publication?: Publication;
  prospectList?: FcmsSupplement[];
};

export type FcmsIssueListDocument = { issueList?: FcmsIssue[] };

/**
 * Positions and sizes share the unit of the page's width and height, because readLayer and
 * readPage multiply them by the same scale.
 */
export type FcmsLayer = {
  id?: Id;
  type?: string;
  positionX?: number;
  positionY?: number;
  positionWidth?: number;
  positionHeight?: number;
  article?: { id?: Id; mainUrl?: string };
  external?: { mainUrl?: string };
  picture?: { landingPage?: string };
};

export type FcmsPage = {
  id?: Id;
  number?: number;
  type?: string;
  name?: string;
  ressortName?: string;
  isPanorama?: boolean;
  pdfUrl?: string;
  pdfWidth?: number;
  pdfHeight?: number;
  picture?: Picture;
  previewPicture?: Picture;
  /**
   * A number or a text, so it goes through asText before stamps are compared.
   */
  pageContentChanged?: Id;
  /**
   * One layer may come without a list around it, so it has to pass asList before it is mapped.
   */
  layerList?: OneOrMany<FcmsLayer>;
};

export type FcmsIssuePages = {
  publicationDate?: string;
  pageContentChanged?: Id;
  updateTS?: Id;
  pageList?: OneOrMany<FcmsPage>;
};

type ArticlePicture = { id?: Id; url?: string; text?: string; photographer?: string };

export type FcmsArticleDocument = {
  layer?: {
    article?: {
      id?: Id;
      editDate?: string;
      publicationDay?: string;
      authorText?: string;
      title?: string;
      teaser?: string;
      leadtext?: string;
      superscript?: string;
      body?: string;
      pictureList?: ArticlePicture[];
      picture?: ArticlePicture;
    };
  };
};
