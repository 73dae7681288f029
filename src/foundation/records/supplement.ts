/** A supplement of an fCMS issue. */
export type SupplementEntry = {
  /** Id of the edition. */
  edition?: string;
  /** Day of the issue. */
  pubday: string;
  /** The supplement's own day. */
  suppubday?: string;
  uuid: string;
  name?: string;
  previewUuid?: string;
  previewMedium?: string;
  pagesUrl?: string;
};

/** A supplement of any source, as cells and the reader pass it on. */
export type SupplementItem = {
  id: string;
  uuid: string;
  previewUuid?: string;
  title?: string;
  publicationDay?: string;
  name: string;
  channel?: string;
  paper?: string;
  tenant?: string;
  type?: string;
  previewMedium?: string;
  pages?: string;
  pagesUrl?: string;
  /** A web supplement opens in the web view. */
  url?: string;
  /** A non-empty value needs access. */
  permission?: string;
};

export type SupplementsAnswer = {
  items: SupplementItem[];
  /** Some of them can't be had, or all. */
  hasFailed: boolean;
};
