/*
 * Builds the client through which the fCMS functions reach their server. Both of its methods go
 * through send, which joins the address, adds the user agent headers and sets the timeout and
 * retries.
 */
import { getUserAgentHeaders } from '@/foundation/headers';
import { sendHttpRequest } from '@/platform/http';
import type { HttpResponse } from '@/platform/http/types';

const join = (baseURL: string, path: string) => {
  if (!path) return baseURL;
  return /^https?:/i.test(path) ? path : `${baseURL.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
};

/** Requests to an fCMS server. A path is joined to its address, an absolute address stands as it is. */
export function createFcmsClient(baseURL: string, timeout: number, userAgent: string) {
  // The body alone decides the method, so a form without fields is still a POST. A timeout of 0
  // becomes 5000.
  const send = (path: string, headers: Record<string, string>, body?: string): Promise<HttpResponse> =>
    sendHttpRequest({
      url: join(baseURL, path),
      method: body === undefined ? 'GET' : 'POST',
      headers: getUserAgentHeaders(userAgent, headers),
      body,
      timeout: timeout || 5000,
      retries: 3,
    });
  return {
    get: (path = '') => send(path, { Accept: 'application/json' }),
    postForm: (path: string, fields: Record<string, string>) =>
      send(path, { 'Content-Type': 'application/x-www-form-urlencoded' }, new URLSearchParams(fields).toString()),
  };
}
