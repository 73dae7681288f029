/*
 * Runs one attempt after another until one succeeds, the retries are used up or the error is one
 * that repeating wouldn't mend.
 */
import { pause } from '@/platform/turns';
import { HttpError } from './httpError';
import type { HttpRequest, HttpResponse, SendHttpRequest } from './types';

const isWorthRepeating = (error: unknown) =>
  error instanceof HttpError && error.reason !== 'aborted' && (error.reason !== 'status' || error.status >= 500);

export const withRetries =
  (attempt: (request: HttpRequest) => Promise<HttpResponse>): SendHttpRequest =>
  async (request) => {
    for (let failed = 0; ; failed++) {
      try {
        return await attempt(request);
      } catch (error) {
        if (failed >= (request.retries ?? 0) || !isWorthRepeating(error)) throw error;
        // With 2 retries the pauses grow from 100 to 200, and the third failure is thrown.
        await pause(100 * (failed + 1));
      }
    }
  };
