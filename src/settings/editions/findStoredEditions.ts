/*
 * Finds out which of the configured editions lie complete on the device. It pairs each folder name
 * with each edition and keeps the pairs whose marker file exists. A failing check drops its own
 * pair only, whereas a failure to list the base folder reaches the caller.
 */
import { exists } from '@/foundation/folders/makeFolder';
import { applog } from '@/foundation/log/applog';
import { getEditionExistsFile, getPubdayBaseFolder } from '@/foundation/paths';
import type { EditionDefinition } from '@/foundation/records/edition';
import { documents } from '@/platform/documents';

const log = applog.extend('storedEditions');

export type StoredEdition = { pubday: string; edition: EditionDefinition };

async function isStored(pubday: string, edition: EditionDefinition): Promise<boolean> {
  try {
    return await exists(getEditionExistsFile(pubday, edition.name));
  } catch (error) {
    // A folder that isn't an issue day.
    log.warn(`${pubday}/${edition.name}: ${error}`);
    return false;
  }
}

/** The complete editions on the device, newest day first. The files tell, not the store. */
export async function findStoredEditions(editions: readonly EditionDefinition[]): Promise<StoredEdition[]> {
  const pubdays = await documents.list(getPubdayBaseFolder());
  // Names like 2026-05-02 sort by date as plain text. Within a day the configured order remains.
  const issues = pubdays
    .sort()
    .reverse()
    .flatMap((pubday) => editions.map((edition) => ({ pubday, edition })));
  // Promise.all keeps the order of its input, so stored[index] belongs to issues[index].
  const stored = await Promise.all(issues.map(({ pubday, edition }) => isStored(pubday, edition)));
  return issues.filter((_issue, index) => stored[index]);
}
