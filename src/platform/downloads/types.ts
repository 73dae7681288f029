export type DownloadOptions = {
  headers?: Record<string, string>;
  signal?: AbortSignal;
  /** Called at most some times a second. `total` is 0 when the server doesn't tell. */
  onProgress?: (received: number, total: number) => void;
  /** True asks the network stack not to answer from a cache. */
  noCache?: boolean;
  /** Lets other downloads go first. */
  mayWait?: boolean;
  /** The file takes minutes, as sound and films do, and others don't wait for it. */
  isLong?: boolean;
};

export type DownloadResult = {
  status: number;
  /** Names in lower case. */
  headers: Record<string, string>;
  size: number;
  /** The first bytes, up to 1024: names and servers don't always tell what a file really is. */
  beginning: Uint8Array;
};

export const BEGINNING = 1024;

/**
 * Fetches an address into a file of the documents folder. The file is replaced only by a whole answer with
 * status 200; any other status is returned and leaves the file alone. Rejects when the network fails, when no byte comes
 * for 30 seconds, when the body is empty or shorter than announced, when the disk is full and after an abort
 * (`AbortError`).
 */
export type Download = (url: string, to: string, options?: DownloadOptions) => Promise<DownloadResult>;
