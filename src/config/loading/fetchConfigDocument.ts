import { fetchJsonFile } from '@/files/cachedFetch/fetchDocument';
import type { JsonRecord } from '@/foundation/records/document';
import type { FetchResult } from '@/foundation/records/fetchResult';
import type { RootState } from '@/store/types';
import { selectRequestSettings } from './requestSettings';

export type Online = boolean | null | undefined;

/**
 * A document that the configuration names. When the server has none or a broken one, the stored copy serves, and
 * `message` says what was wrong.
 */
export async function fetchConfigDocument(
  state: RootState,
  url: string,
  online: Online,
): Promise<FetchResult<JsonRecord>> {
  const options = { ...selectRequestSettings(state), expects: 'object' } as const;
  const result = await fetchJsonFile(url, { ...options, online });
  if (result.status !== 'failed' || online !== true) return result;
  const copy = await fetchJsonFile(url, { ...options, online: false });
  return copy.status === 'offline' ? { ...copy, message: result.message } : result;
}
