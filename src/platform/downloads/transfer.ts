/*
 * Streams an address with `fetch` and passes the body on piece by piece, counting its size and
 * keeping its first bytes. The stall timer and the caller's signal both go through `stop`, which
 * notes the reason and aborts the one controller that `fetch` knows. Whatever error follows, the
 * catch block throws the noted reason first.
 */
import { abortError, throwIfAborted } from '../abort';
import { EmptyAnswerError } from './emptyAnswerError';
import { BEGINNING, type DownloadOptions, type DownloadResult } from './types';

export type TransferOptions = DownloadOptions & {
  /** Milliseconds without a byte after which the transfer counts as broken. */
  stallAfter?: number;
};

/**
 * Milliseconds that must have passed since the last report before a piece causes another.
 */
const PROGRESS_INTERVAL = 200;

/** Nearly always the first piece is long enough. */
function lengthen(beginning: Uint8Array, piece: Uint8Array): Uint8Array {
  // With 1000 bytes kept and a piece of 500, the new array has 1024 places and takes only the
  // first 24 bytes of the piece.
  const longer = new Uint8Array(Math.min(BEGINNING, beginning.length + piece.length));
  longer.set(beginning);
  longer.set(piece.subarray(0, longer.length - beginning.length), beginning.length);
  return longer;
}

/** Fetches an address and hands each piece of an answer with status 200 to `write`. Other answers write nothing. */
export async function transfer(
  url: string,
  { headers, noCache, mayWait, signal, onProgress, stallAfter = 30_000 }: TransferOptions,
  write: (piece: Uint8Array) => Promise<void> | void,
): Promise<DownloadResult> {
  // A signal that is already aborted fires no event, so the listener below would miss it.
  throwIfAborted(signal);
  const controller = new AbortController();
  let reason: Error | undefined;
  const stop = (error: Error) => {
    reason = error;
    controller.abort();
  };
  const abort = () => stop(abortError());
  const startTimer = () =>
    setTimeout(() => stop(new Error(`No data for ${stallAfter / 1000} seconds: ${url}`)), stallAfter);
  signal?.addEventListener('abort', abort);
  let timer = startTimer();
  try {
    const answer = await fetch(url, {
      headers,
      cache: noCache ? 'no-store' : 'default',
      priority: mayWait ? 'low' : 'auto',
      signal: controller.signal,
    });
    const result: DownloadResult = {
      status: answer.status,
      headers: Object.fromEntries(answer.headers.entries()),
      size: 0,
      beginning: new Uint8Array(),
    };
    if (answer.status !== 200) {
      // Ends the body unread, so that it doesn't go on loading for nothing.
      await answer.body?.cancel();
      return result;
    }
    // A missing header gives 0 and an unreadable one NaN; both end as 0, an unknown total.
    const total = Number(answer.headers.get('content-length')) || 0;
    const reader = answer.body?.getReader();
    let told = 0;
    for (let piece = await reader?.read(); piece?.value; piece = await reader?.read()) {
      // The timer rests while the piece is written, so a slow disk doesn't count as a stall.
      clearTimeout(timer);
      // A piece may still arrive after the stop; it must not be written.
      if (reason) throw reason;
      await write(piece.value);
      result.size += piece.value.length;
      if (result.beginning.length < BEGINNING) result.beginning = lengthen(result.beginning, piece.value);
      timer = startTimer();
      if (onProgress && Date.now() - told > PROGRESS_INTERVAL) {
        told = Date.now();
        onProgress(result.size, total);
      }
    }
    // Comes before the check of the size, or an abort without a byte could pass for an empty
    // answer.
    if (reason) throw reason;
    if (!result.size) throw new EmptyAnswerError(url);
    // Sent whatever the interval says, so that the last report has the full size.
    onProgress?.(result.size, total);
    return result;
  } catch (error) {
    // fetch tells of an abort in words of its own.
    throw reason ?? error;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  }
}
