/*
 * Downloads and unpacks files in a web worker, writing to the browser's private file system. Each
 * message starts a job under an id or cancels one. `running` holds the controller of each job
 * until it ends, and its signal goes down to `transfer` or `inflateEntry`. A download may send
 * `progress` and `isReceived` on the way; both kinds of job close with a `result` or an `error`.
 */
import { createFile, findFile, replaceFile } from '../documents/privateFiles';
import { transfer } from '../downloads/transfer';
import type { DownloadResult } from '../downloads/types';
import { inflateEntry } from '../zip/inflateEntry';
import { readBlob } from '../zip/readBlob';
import type { ReadBytes } from '../zip/zipDirectory';
import type { DownloadJob, FromWorker, ToWorker, UnpackJob } from './jobs';

const running = new Map<number, AbortController>();
const tell = (message: FromWorker) => postMessage(message);

/** Fills a file from its beginning. */
async function fillFile(
  file: FileSystemFileHandle,
  fill: (write: (piece: Uint8Array) => void) => Promise<void>,
): Promise<void> {
  // This handle exists only in workers and locks the file, so it must be closed after a failure
  // too.
  const handle = await file.createSyncAccessHandle();
  let at = 0;
  try {
    await fill((piece) => {
      // The place is given with each write: pieces of 3 and 5 bytes go to 0 and 3, and leave `at`
      // at 8.
      const written = handle.write(piece, { at });
      // A private window throws no error of its own, and answers with a number that is too big.
      if (written !== piece.length) throw new DOMException('The disk is full', 'QuotaExceededError');
      at += written;
    });
  } finally {
    handle.close();
  }
}

async function download(id: number, job: DownloadJob, signal: AbortSignal): Promise<DownloadResult | undefined> {
  const { url, headers, noCache, mayWait, wantsProgress } = job;
  // Without a listener on the page, no progress messages are sent at all.
  const onProgress = wantsProgress
    ? (received: number, total: number) => tell({ id, progress: [received, total] })
    : undefined;
  let result: DownloadResult | undefined;
  await replaceFile(job.to, async (file) => {
    await fillFile(file, async (write) => {
      result = await transfer(url, { headers, noCache, mayWait, signal, onProgress }, write);
      // Sent before the file is closed and put into its place, so the page can already give the
      // connection to the next download. Answers with other statuses send it too.
      tell({ id, isReceived: true });
    });
    return result?.status === 200;
  });
  return result;
}

/** Several jobs read the same archive. Where a browser lets only one have the quick way, the others take the slow one. */
async function openArchive(path: string[]): Promise<{ size: number; read: ReadBytes; close: () => void }> {
  const handle = await findFile(path);
  const file = await handle.getFile();
  const { size } = file;
  const quick = await handle.createSyncAccessHandle({ mode: 'read-only' }).catch(() => null);
  if (!quick) return { size, read: readBlob(file), close: () => {} };
  const read = (at: number, length: number) => {
    const bytes = new Uint8Array(length);
    // Near the end fewer bytes may come than were asked for. With 10 left of 64, the caller gets a
    // view of 10 and not a tail of zeros.
    return bytes.subarray(0, quick.read(bytes, { at }));
  };
  return { size, read, close: () => quick.close() };
}

async function unpack(job: UnpackJob, signal: AbortSignal): Promise<undefined> {
  const archive = await openArchive(job.archive);
  try {
    // The entries are filled one after the other from the one open archive. The first failure ends
    // the job, and the files filled before it aren't removed here.
    for (const { entry, to } of job.files) {
      await fillFile(await createFile(to), (write) => inflateEntry(entry, archive.size, archive.read, write, signal));
    }
  } finally {
    archive.close();
  }
}

addEventListener('message', async ({ data: { id, job } }: MessageEvent<ToWorker>) => {
  // Only asks the job to stop; the job then answers with its own error. For a job that has already
  // ended there is no controller, and nothing happens.
  if (job === 'cancel') return running.get(id)?.abort();
  const controller = new AbortController();
  running.set(id, controller);
  try {
    const { signal } = controller;
    tell({ id, result: await (job.kind === 'download' ? download(id, job, signal) : unpack(job, signal)) });
  } catch (error) {
    // Only name and message are sent, as plain texts. The page builds an error from them again, so
    // `AbortError` can still be told by its name.
    const { name, message } = error instanceof Error ? error : new Error(String(error));
    tell({ id, error: { name, message } });
  } finally {
    running.delete(id);
  }
});
