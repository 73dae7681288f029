/*
 * Sends a request and returns the whole answer as text. Every failure in it becomes an `HttpError`
 * of the kind 'status', 'aborted', 'timeout' or 'network'. The time-out and the caller's signal
 * abort the same controller, so the catch block asks `signal` and `timedOut` which of them it was.
 */
import { HttpError } from './httpError';
import type { HttpRequest, HttpResponse } from './types';

/** The time-out covers the whole answer, body included. */
export async function fetchAnswer({
  url,
  method = 'GET',
  headers,
  body,
  timeout,
  signal,
  mayWait,
}: HttpRequest): Promise<HttpResponse> {
  const controller = new AbortController();
  const abort = () => controller.abort();
  let timedOut = false;
  // A `timeout` of 0 or none at all sets no timer.
  const timer = timeout
    ? setTimeout(() => {
        timedOut = true;
        abort();
      }, timeout)
    : undefined;
  signal?.addEventListener('abort', abort);
  try {
    // A signal aborted earlier fires no event. The words don't matter, as the catch block turns
    // this into 'aborted'.
    if (signal?.aborted) throw new Error('aborted');
    const priority = mayWait ? 'low' : 'auto';
    const answer = await fetch(url, { method, headers, body, signal: controller.signal, priority });
    const text = await answer.text();
    const { status, statusText } = answer;
    // The body goes into the error, so callers can read what the server said. Statuses below 400,
    // such as 304, are returned.
    if (status >= 400) {
      throw new HttpError('status', `Request failed with status code ${status}`, status, text, statusText);
    }
    return { status, statusText, headers: Object.fromEntries(answer.headers.entries()), text };
  } catch (error) {
    if (error instanceof HttpError) throw error;
    // Asked before `timedOut`, so an abort by the caller wins when both have happened.
    if (signal?.aborted) throw new HttpError('aborted', 'canceled');
    if (timedOut) throw new HttpError('timeout', `timeout of ${timeout}ms exceeded`);
    throw new HttpError('network', 'Network Error');
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  }
}
