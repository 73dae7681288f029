/** An image of a bookmarked article; `url` is a file on the device. */
export type BookmarkImage = { url: string; subtitle?: string; uuid?: string };

export type BookmarkEntry = {
  uuid: string;
  href?: string;
  channel?: string;
  /** "YYYY-MM-DD", possibly followed by a time. */
  pubday?: string;
  edition?: string;
  title?: string;
  fileUri?: string;
  /** Null in the entries of some other apps. */
  mediadata?: BookmarkImage[] | null;
};
