/** What a row of an article list shows. */
export type ArticleItemRecord = {
  uuid: string;
  title?: string;
  text?: string;
  kicker?: string;
  story?: string;
  author?: string;
  /** "YYYY-MM-DD", with or without a time. */
  pubday?: string;
  /** Name of the edition. */
  edition?: string;
  /** A file of the documents folder or an address. */
  mediaUrl?: string;
  /** False for an article on a page that the reader has no access to. */
  allowedPage?: boolean;
};
