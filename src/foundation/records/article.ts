import type { PageBox } from './page';

export type ArticleMedia = {
  /** "image" on the server, "localimage" on the device, "audio" with a `projectid`. */
  type?: string;
  url?: string;
  uid?: string | number;
  caption?: string;
  projectid?: string | number;
  /** Where a "localimage" comes from, if the server has said so. */
  source?: string;
  [element: string]: unknown;
};

/** One article of any backend. Its texts keep the backend's own field names, which the article layout maps. */
export type ArticleObject = {
  uuid: string;
  channel?: string;
  /** "YYYY-MM-DD". */
  pubday?: string;
  pageNo?: string | number;
  href?: string;
  modified?: string;
  mediadata?: ArticleMedia[];
  [element: string]: unknown;
};

/** Titles of an article as the page title files hold them. */
export type ArticleTitle = {
  uuid?: string;
  title?: string;
  kicker?: string;
  teaser?: string;
  shortTitle?: string;
};

/** An entry of the article reader's list. */
export type ArticleRef = PageBox &
  ArticleTitle & {
    uuid: string;
    channel?: string;
    /**
     * With `edition` the issue that the article belongs to, and the folder in which it lies. Those from messages and links
     * have none before they are loaded.
     */
    pubday?: string;
    /** Online articles belong to none. */
    edition?: string;
    /** The article's own copy, as a bookmark has one. */
    fileUri?: string;
    imageFolder?: string;
    /** The entry is itself the article and needs no file. */
    read?: boolean;
    page?: string | number;
    section?: string;
    /** False in a table of contents when its page was beyond the preview. */
    allowedPage?: boolean;
    location?: string;
    mp3?: string;
  };
