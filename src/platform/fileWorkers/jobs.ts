/*
 * The messages between the page and its file workers. Every message carries the id of its job, so
 * one worker can serve several jobs at once. `result` and `error` close a job; the other answers
 * may come before them.
 */
import type { DownloadResult } from '../downloads/types';
import type { ZipEntry } from '../zip/zipDirectory';

/** Paths are those of the browser's private file system. */
export type DownloadJob = {
  kind: 'download';
  url: string;
  to: string[];
  headers?: Record<string, string>;
  noCache?: boolean;
  mayWait?: boolean;
  /**
   * A function can't be sent to a worker, so this tells whether a listener waits on the page.
   */
  wantsProgress: boolean;
};
export type UnpackJob = { kind: 'unpack'; archive: string[]; files: { entry: ZipEntry; to: string[] }[] };

export type ToWorker = { id: number; job: DownloadJob | UnpackJob } | { id: number; job: 'cancel' };
export type FromWorker =
  | { id: number; isReceived: true }
  | { id: number; progress: [received: number, total: number] }
  | { id: number; result: DownloadResult | undefined }
  | { id: number; error: { name: string; message: string } };
