/*
 * Downloads an address into a file through Expo's file system. A download waits for its turn, gets
 * a file to fill from `replaceFile`, and tells it by a boolean whether the status was 200.
 * `fetchInto` races the native task against a promise that the stall timer or an abort rejects, so
 * either ends the wait even while the task is still busy.
 */
import { File, FileMode } from 'expo-file-system';
import { createDownloadResumable, getInfoAsync } from 'expo-file-system/legacy';
import { abortError, throwIfAborted } from '../abort';
import { replaceFile } from '../documents';
import { EmptyAnswerError } from './emptyAnswerError';
import { takeTurn } from './takeTurn';
import { BEGINNING, type Download, type DownloadOptions, type DownloadResult } from './types';

/** Milliseconds without a byte after which a download counts as broken. */
const STALLED = 30_000;

/**
 * Reads no more than `BEGINNING` bytes through a handle, so a long film isn't loaded whole. The
 * handle is closed even when reading throws.
 */
function readBeginning(uri: string): Uint8Array {
  const handle = new File(uri).open(FileMode.ReadOnly);
  try {
    return handle.readBytes(BEGINNING);
  } finally {
    handle.close();
  }
}

/**
 * Callers can look up `content-type` however the server wrote it. Of two names that differ only in
 * case, the later one wins.
 */
const inLowerCase = (headers: Record<string, string>) =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));

/** The whole answer lies in the file afterwards, whatever its status. */
async function fetchInto(
  uri: string,
  url: string,
  { headers, noCache, signal, onProgress }: DownloadOptions,
): Promise<DownloadResult> {
  // A promise runs its function at once, so `stop` is already the real `reject` when the timer
  // starts below.
  let stop = (_reason: Error) => {};
  const stopped = new Promise<never>((_resolve, reject) => {
    stop = reject;
  });
  const startTimer = () => setTimeout(() => stop(new Error(`No data for ${STALLED / 1000} seconds: ${url}`)), STALLED);
  // Starts before the task does, so the wait for a connection counts as well.
  let timer = startTimer();
  const task = createDownloadResumable(
    url,
    uri,
    { headers: noCache ? { 'Cache-Control': 'no-cache', ...headers } : headers },
    ({ totalBytesWritten, totalBytesExpectedToWrite }) => {
      // Each report of progress gives the download a full 30 seconds again.
      clearTimeout(timer);
      timer = startTimer();
      // A negative total becomes the 0 that stands for an unknown one: -1 is passed on as 0.
      onProgress?.(totalBytesWritten, Math.max(0, totalBytesExpectedToWrite));
    },
  );
  const abort = () => stop(abortError());
  signal?.addEventListener('abort', abort);
  try {
    const answer = await Promise.race([task.downloadAsync(), stopped]);
    // The task answers with nothing when it was cancelled, which counts as an abort.
    if (!answer) throw abortError();
    const result = {
      status: answer.status,
      headers: inLowerCase(answer.headers),
      size: 0,
      beginning: new Uint8Array(),
    };
    // The body of another status lies in `uri` too, but the result keeps size 0 and an empty
    // beginning.
    if (result.status !== 200) return result;
    const facts = await getInfoAsync(uri);
    if (!facts.exists || !facts.size) throw new EmptyAnswerError(url);
    onProgress?.(facts.size, facts.size);
    return { ...result, size: facts.size, beginning: readBeginning(uri) };
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
    // After a good end too: until then it listens to the progress of all downloads.
    void task.cancelAsync();
  }
}

export const download: Download = (url, to, options = {}) =>
  takeTurn(async () => {
    // An abort during the wait for a turn fires no second event for the listener in `fetchInto`,
    // so it has to be noticed here.
    throwIfAborted(options.signal);
    let result: DownloadResult = { status: 0, headers: {}, size: 0, beginning: new Uint8Array() };
    await replaceFile(to, async (uri) => {
      result = await fetchInto(uri, url, options);
      return result.status === 200;
    });
    return result;
  }, options);
