import { replaceIncludes } from '@/config/includes';
import type { JsonRecord } from '@/foundation/records/document';
import type { RootState } from '@/store/types';
import { hasTabs } from './buildConfig';
import type { Online } from './fetchConfigDocument';
import { fetchIncludeEntries } from './fetchIncludeEntries';

/**
 * Whether the app can be used with a `config.json`: it brings tabs, by itself or with its include files. A maintenance
 * page in the form of a JSON document doesn't.
 */
export async function canServe(state: RootState, document: JsonRecord, online: Online): Promise<boolean> {
  if (hasTabs(document)) return true;
  if (!Array.isArray(document.includes)) return false;
  const ownState = { ...state, config: { ...state.config, data: document } };
  const entries = await fetchIncludeEntries(ownState, document.includes, {
    online,
    takes: 'last',
    onMissing: () => {},
  });
  return hasTabs(replaceIncludes(document, entries));
}
