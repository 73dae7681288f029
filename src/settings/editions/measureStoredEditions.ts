/*
 * Adds up the folder sizes of the complete, configured editions, one after the other.
 */
import { applog } from '@/foundation/log/applog';
import { getPubdayEditionFolder } from '@/foundation/paths';
import type { EditionDefinition } from '@/foundation/records/edition';
import { documents } from '@/platform/documents';
import { findStoredEditions } from './findStoredEditions';

const log = applog.extend('DeleteEditionsAfter');

/** Bytes that the editions on the device take; as many as could be counted. */
export async function measureStoredEditions(editions: readonly EditionDefinition[]): Promise<number> {
  // Declared outside the try, so a failure at the third folder still returns the sum of the first
  // two. If the search itself fails, the answer is 0.
  let total = 0;
  try {
    for (const { pubday, edition } of await findStoredEditions(editions)) {
      total += await documents.folderSize(getPubdayEditionFolder(pubday, edition.name));
    }
  } catch (error) {
    log.warn(`the stored editions can't be measured: ${error}`);
  }
  return total;
}
