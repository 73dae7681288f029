import { openFile, replaceFile } from '../documents/privateFiles';
import { transfer } from '../downloads/transfer';
import type { DownloadResult } from '../downloads/types';
import { inflateEntry } from '../zip/inflateEntry';
import { readBlob } from '../zip/readBlob';
import type { DownloadJob, FromWorker, ToWorker, UnpackJob } from './jobs';

const running = new Map<number, AbortController>();
const tell = (message: FromWorker) => postMessage(message);

/** Fills a file from its beginning. Answers what `fill` does. */
async function fillFile(to: string[], fill: (write: (piece: Uint8Array) => void) => Promise<unknown>): Promise<void> {
  await replaceFile(to, async (file) => {
    const handle = await file.createSyncAccessHandle();
    let at = 0;
    try {
      return await fill((piece) => {
        const written = handle.write(piece, { at });
        // A private window throws no error of its own, and answers with a number that is too big.
        if (written !== piece.length) throw new DOMException('The disk is full', 'QuotaExceededError');
        at += written;
      });
    } finally {
      handle.close();
    }
  });
}

async function download(id: number, job: DownloadJob, signal: AbortSignal): Promise<DownloadResult | undefined> {
  const { url, headers, noCache, wantsProgress } = job;
  const onProgress = wantsProgress
    ? (received: number, total: number) => tell({ id, progress: [received, total] })
    : undefined;
  let result: DownloadResult | undefined;
  await fillFile(job.to, async (write) => {
    result = await transfer(url, { headers, noCache, signal, onProgress }, write);
    tell({ id, isReceived: true });
    return result.status === 200;
  });
  return result;
}

async function unpack(job: UnpackJob, signal: AbortSignal): Promise<undefined> {
  const archive = await openFile(job.archive);
  for (const { entry, to } of job.files) {
    await fillFile(to, (write) => inflateEntry(entry, archive.size, readBlob(archive), write, signal));
  }
}

addEventListener('message', async ({ data: { id, job } }: MessageEvent<ToWorker>) => {
  if (job === 'cancel') return running.get(id)?.abort();
  const controller = new AbortController();
  running.set(id, controller);
  try {
    const { signal } = controller;
    tell({ id, result: await (job.kind === 'download' ? download(id, job, signal) : unpack(job, signal)) });
  } catch (error) {
    const { name, message } = error instanceof Error ? error : new Error(String(error));
    tell({ id, error: { name, message } });
  } finally {
    running.delete(id);
  }
});
