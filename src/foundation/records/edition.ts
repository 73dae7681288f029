import type { JsonRecord } from './document';

/** One edition of a paper, such as a local edition. */
export type EditionDefinition = {
  /** Id by which editions are found, compared and put into addresses. */
  name: string;
  shortname?: string;
  /** Name under which the account server grants the edition. */
  authname?: string;
  title?: string;
  channel?: string;
  portal?: string;
  /** True opens the edition without a grant. */
  free?: boolean | string;
  default?: boolean;
  /** "YYYY-MM-DD", "DD.MM.YYYY", "YYYYMMDD", or "-N" for N days before today. */
  startDate?: string | number;
  /** Time of day or signed offset from which a day's edition may be opened. */
  readyTime?: string | number;
  /** The store adds the paper's `name` and `tenant`. */
  paper?: string;
  tenant?: string;
  /** Second id in the supplement feed. */
  shortcut?: string;
  isDownloadPushActive?: boolean;
  isInfoPushActive?: boolean;
  rangeStartDate?: string;
  rangeEndDate?: string;
  properties?: {
    /** How many days of the issue list are loaded at once. */
    days?: string | number;
  };
};

export type PaperConfig = {
  name: string;
  tenant?: string;
  title?: string;
  authname?: string;
  channel?: string;
  portal?: string;
  free?: string;
  sortIndex?: number;
  Editions: EditionDefinition[];
};

/** One edition as issued on one day. */
export type EditionInfo = {
  /** The `name` of its EditionDefinition. */
  id: string;
  /** Key of everything that the app keeps for this issue. */
  uuid: string;
  /** Written, like `publicationDay`, when the record is looked up for a day. */
  name?: string;
  publicationDay?: string;
  longEdition?: string;
  previewUuid?: string;
  previewMedium?: string;
  /** Page-list address of the maker's server. */
  pages?: string;
  /** Page-list address of the fCMS server. */
  pagesUrl?: string;
  paper?: string;
  /** "S" and "B" mark supplements. */
  type?: string;
};

/** An EditionInfo that was looked up for a day, as screens and loaders hand it on. */
export type IssuedEdition = EditionInfo & { name: string; publicationDay: string };

export type PubdayEntry = { pubday: string; edition: EditionInfo[] };

/** Both lists newest first and in the same order; absent before the first load. */
export type CalendarData = { publDates?: string[]; publicationList?: PubdayEntry[] };

/** An inlay edition of a Hugo issue, as the server sends it. */
export type HugoInlayDefinition = JsonRecord & {
  editionDefId?: string | number;
  editionId?: string | number;
  name?: string;
  /** "YYYY-MM-DD". */
  publicationDate?: string;
};
