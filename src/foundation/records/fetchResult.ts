export type FetchStatus = 'loaded' | 'up2date' | 'offline' | 'downloaded' | 'exists' | 'failed';

/** What every cached fetch answers instead of throwing. */
export type FetchResult<Content = unknown> = {
  status: FetchStatus;
  url?: string;
  content?: Content;
  lastModified?: string;
  message?: string;
  /** What made the fetch fail, an `HttpError` when it was the server. */
  cause?: unknown;
  /** The fetch failed because nothing more fits onto the device. */
  isDeviceFull?: boolean;
  /** The file that a file fetch wrote or found. */
  uri?: string;
  /** The first bytes of a file that was downloaded. */
  beginning?: Uint8Array;
  id?: number;
  date?: string;
  time?: string;
  dtm1970?: number;
};
