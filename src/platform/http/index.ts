import { HttpError } from './httpError';
import type { HttpRequest, HttpResponse } from './types';
import { withRetries } from './withRetries';

const readHeaders = (lines: string) =>
  Object.fromEntries(
    lines
      .split('\r\n')
      .filter(Boolean)
      .map((line) => [line.slice(0, line.indexOf(':')), line.slice(line.indexOf(':') + 1).trim()]),
  );

/**
 * Not with `fetch`: Expo's takes an answer that breaks off for a whole one, and React Native's waits for a timer after each
 * answer, which doesn't come while the screen is dark. The time-out covers the whole answer, and is the network's own.
 */
function askServer({ url, method = 'GET', headers = {}, body, timeout = 0, signal }: HttpRequest) {
  const request = new XMLHttpRequest();
  const abort = () => request.abort();
  const answer = new Promise<HttpResponse>((resolve, reject) => {
    const begin = Date.now();
    const late = () => reject(new HttpError('timeout', `timeout of ${timeout}ms exceeded`));
    request.onload = () => {
      const { status, statusText, responseText: text } = request;
      if (status >= 400) {
        reject(new HttpError('status', `Request failed with status code ${status}`, status, text, statusText));
      } else {
        resolve({ status, statusText, headers: readHeaders(request.getAllResponseHeaders()), text });
      }
    };
    request.ontimeout = late;
    request.onerror = () => {
      if (timeout > 0 && Date.now() - begin >= timeout) late();
      else reject(new HttpError('network', 'Network Error'));
    };
    request.onabort = () => reject(new HttpError('aborted', 'canceled'));
    if (signal?.aborted) return reject(new HttpError('aborted', 'canceled'));
    signal?.addEventListener('abort', abort);
    try {
      request.open(method, url);
      request.timeout = timeout;
      // A text without a type is refused, where a browser would give it this one.
      const typed = body === undefined ? headers : { 'Content-Type': 'text/plain;charset=UTF-8', ...headers };
      for (const [name, value] of Object.entries(typed)) request.setRequestHeader(name, value);
      request.send(body);
    } catch {
      reject(new HttpError('network', 'Network Error'));
    }
  });
  return answer.finally(() => signal?.removeEventListener('abort', abort));
}

export const sendHttpRequest = withRetries(askServer);
