/*
 * Fetches a JSON document through a client and turns whatever is not a usable answer into a
 * rejection. The type of the result is asserted by the caller and not checked.
 */
import type { Logger } from '@/foundation/log/applog';
import { printTimeUsedLog } from '@/foundation/log/printTimeUsedLog';
import { HttpError } from '@/platform/http/httpError';
import type { createFcmsClient } from './createFcmsClient';

/** Rejects when there is no answer, an unexpected one, or none that can be read. */
export async function getFcmsDocument<Document>(
  client: ReturnType<typeof createFcmsClient>,
  url: string,
  log: Logger,
): Promise<Document> {
  const startTime = Date.now();
  const response = await client.get(url);
  // Comes before the check, so the time of a refused request is logged too.
  printTimeUsedLog(log, response, url, startTime);
  if (response.status !== 200) {
    throw new HttpError('status', `Unexpected answer with status ${response.status}`, response.status);
  }
  const document: unknown = JSON.parse(response.text);
  // JSON.parse also accepts bare numbers, texts and null, and typeof null is 'object'. Lists pass.
  if (typeof document !== 'object' || document === null) throw new Error('the answer is no document');
  return document as Document;
}
