import { checkEditionDay } from '@/foundation/days';
import { exists } from '@/foundation/folders/makeFolder';
import { getEditionExistsFile, getPubdayBaseFolder } from '@/foundation/paths';
import type { EditionDefinition } from '@/foundation/records/edition';
import { documents } from '@/platform/documents';
import type { PoolIssue } from './editionPool';

/** Those that are on the device as a whole. Few days have a folder, so that the others need no look. */
export async function findStoredIssues(
  issues: readonly PoolIssue[],
  definitions: readonly EditionDefinition[],
): Promise<PoolIssue[]> {
  const days = new Set(await documents.list(getPubdayBaseFolder()));
  const byName = new Map(definitions.map((definition) => [definition.name, definition]));
  const candidates = issues.filter(
    ({ pubday, edition }) => days.has(pubday) && checkEditionDay(byName.get(edition.id), pubday),
  );
  const isStored = await Promise.all(
    candidates.map(({ pubday, edition }) => exists(getEditionExistsFile(pubday, edition.id))),
  );
  return candidates.filter((_, index) => isStored[index]);
}
