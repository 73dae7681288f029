import type { DownloadOptions, DownloadResult } from './types';

export type TransferOptions = DownloadOptions & {
  /** Milliseconds without a byte after which the transfer counts as broken. */
  stallAfter?: number;
};

/** Fetches an address and hands each piece of an answer with status 200 to `write`. Other answers write nothing. */
export async function transfer(
  url: string,
  { headers, noCache, signal, onProgress, stallAfter = 30_000 }: TransferOptions,
  write: (piece: Uint8Array, at: number) => Promise<void> | void,
): Promise<DownloadResult> {
  signal?.throwIfAborted();
  const controller = new AbortController();
  const abort = () => controller.abort(signal?.reason);
  const stall = () => controller.abort(new Error(`No data for ${stallAfter / 1000} seconds: ${url}`));
  signal?.addEventListener('abort', abort);
  let timer = setTimeout(stall, stallAfter);
  try {
    const answer = await fetch(url, { headers, cache: noCache ? 'no-store' : 'default', signal: controller.signal });
    const result = { status: answer.status, headers: Object.fromEntries(answer.headers.entries()), size: 0 };
    if (answer.status !== 200) {
      await answer.body?.cancel();
      return result;
    }
    const total = Number(answer.headers.get('content-length')) || 0;
    const reader = answer.body?.getReader();
    let told = 0;
    for (let piece = await reader?.read(); piece?.value; piece = await reader?.read()) {
      clearTimeout(timer);
      await write(piece.value, result.size);
      result.size += piece.value.length;
      timer = setTimeout(stall, stallAfter);
      if (onProgress && Date.now() - told > 200) {
        told = Date.now();
        onProgress(result.size, total);
      }
    }
    if (!result.size) throw new Error(`Empty answer: ${url}`);
    onProgress?.(result.size, total);
    return result;
  } catch (error) {
    // fetch tells of every abort in its own words: the reason says more.
    throw controller.signal.aborted ? controller.signal.reason : error;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  }
}
