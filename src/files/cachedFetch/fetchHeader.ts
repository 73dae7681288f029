/*
 * Asks a server with a HEAD request which change stamp an address has now, so that callers can
 * compare it with the stored one and skip the download. A failure is logged and returned as a
 * result, so callers need no catch.
 */
import { getLastModified } from '@/foundation/headers';
import { applog } from '@/foundation/log/applog';
import { sendHttpRequest } from '@/platform/http';
import type { RequestSettings } from './fetchFile';
import { uncachedHeaders } from './requestHeaders';

const log = applog.extend('FetchHeader');

export type HeaderResult =
  { status: 'loaded'; httpStatus: number; lastModified?: string } | { status: 'failed'; message: string };

/** Asks for an address's change stamp without its content. */
export async function fetchHeader(url: string, { timeout, appName, mayWait }: RequestSettings): Promise<HeaderResult> {
  try {
    const { status, headers } = await sendHttpRequest({
      url,
      method: 'HEAD',
      headers: uncachedHeaders(appName),
      timeout,
      retries: 6,
      mayWait,
    });
    // Without a stamp, `fetchDBFile` gets the document again, while `fetchCurrentFile` keeps its
    // file.
    return { status: 'loaded', httpStatus: status, lastModified: getLastModified(headers) };
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    log.error(`${url}: ${message}`);
    return { status: 'failed', message };
  }
}
