import { replaceIncludesInTurns } from '@/config/includes';
import { isObject } from '@/foundation/deepMerge';
import { keepEqualParts } from '@/foundation/keepEqualParts';
import { nextTurn } from '@/foundation/nextTurn';
import type { IncludeEntry, JsonRecord, RemoteConfig } from '@/foundation/records/document';
import { configLists } from './documentLists';
import { withRightLists } from './rightLists';

/** Without a tab there is nothing to see, and no way to anything. */
export const hasTabs = ({ tabbar }: JsonRecord): boolean =>
  isObject(tabbar) && Array.isArray(tabbar.tabs) && tabbar.tabs.some(isObject);

/**
 * The configuration that the app uses: the document as it was sent with its includes, in which the parts that haven't
 * changed are those of the earlier one.
 */
export async function buildConfig(
  document: JsonRecord,
  entries: IncludeEntry[] | undefined,
  earlier: RemoteConfig | undefined,
): Promise<RemoteConfig> {
  await nextTurn();
  const complete = withRightLists(await replaceIncludesInTurns(document, entries), configLists);
  const config = await keepEqualParts(complete, earlier);
  await nextTurn();
  return config;
}
