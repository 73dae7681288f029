/*
 * Fetches JSON documents from a Hugo server with a bearer token and logs the time taken. The
 * general request returns the parsed document with the response headers. The one for editions
 * builds on it and adds a check of the content. Errors are not caught here, so callers have to
 * deal with them.
 */
import type { Logger } from '@/foundation/log/applog';
import { printTimeUsedLog } from '@/foundation/log/printTimeUsedLog';
import { sendHttpRequest } from '@/platform/http';
import type { HugoEditionsDocument } from './documents';

export const getHugoRequestHeader = (token: string) => ({
  headers: {
    Accept: 'application/json',
    'Content-Type': 'application/json; charset=utf-8',
    'Accept-Charset': 'UTF-8',
    Authorization: `Bearer ${token}`,
  },
});

/**
 * The caller brings its own logger, so the timings appear under the name of the part that asked.
 */
type HugoRequest = {
  url: string;
  token: string;
  timeout: number;
  retries?: number;
  /** What the server is told besides. */
  headers?: Record<string, string>;
  log: Logger;
};

/** Rejects when there is no answer or none that can be read. */
export async function getHugoDocument<Document>({ url, token, timeout, retries, log, ...more }: HugoRequest) {
  const startTime = Date.now();
  // The standard headers are spread last, so a caller can add headers but not replace
  // Authorization or the others set there.
  const headers = { ...more.headers, ...getHugoRequestHeader(token).headers };
  const response = await sendHttpRequest({ url, headers, timeout, retries });
  printTimeUsedLog(log, response, url, startTime);
  // The document type is the caller's assertion and is not checked. Text that is not JSON throws
  // here and rejects the promise.
  return { document: JSON.parse(response.text) as Document, headers: response.headers };
}

export async function getHugoEditions(request: HugoRequest) {
  const answer = await getHugoDocument<HugoEditionsDocument>(request);
  // An empty list passes. The optional access also covers an answer of null, which then gives this
  // error and not a TypeError.
  if (!Array.isArray(answer.document?.editions)) throw new Error('the answer holds no editions');
  return answer;
}
