export type FetchStatus = 'loaded' | 'up2date' | 'offline' | 'downloaded' | 'exists' | 'failed';

/** What every cached fetch answers instead of throwing. */
export type FetchResult<Content = unknown> = {
  status: FetchStatus;
  url?: string;
  content?: Content;
  lastModified?: string;
  message?: string;
  /** The file that a file fetch wrote or found. */
  uri?: string;
  id?: number;
  date?: string;
  time?: string;
  dtm1970?: number;
};
