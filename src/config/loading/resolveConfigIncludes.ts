import { fetchJsonFile } from '@/files/cachedFetch/fetchDocument';
import { deepEqual } from '@/foundation/deepEqual';
import { applog } from '@/foundation/log/applog';
import { handsOff } from '@/foundation/touch';
import { setConfig } from '@/store/sharedActions';
import type { AppThunk } from '@/store/types';
import { buildConfig, hasTabs } from './buildConfig';
import type { Online } from './fetchConfigDocument';
import { fetchIncludeEntries } from './fetchIncludeEntries';
import { selectRequestSettings } from './requestSettings';

const log = applog.extend('useConfigIncludeData');

/**
 * Fetches the include files that the configuration names and applies them. It starts from the document as it was sent:
 * the one in use has lost its references when an earlier load resolved them. An aborted run changes nothing. False when
 * a file can't be had.
 */
export const resolveConfigIncludes =
  (online: Online, signal?: AbortSignal): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const state = getState();
    const { data, loadConfigUrl, includeList } = state.config;
    if (!Array.isArray(data?.includes)) return true;
    let isWhole = true;
    try {
      const entries = await fetchIncludeEntries(state, data.includes, {
        online,
        takes: 'last',
        onMissing: (name) => log.error(`include file ${name} not found!`),
        onFailure: () => {
          isWhole = false;
        },
        signal,
      });
      // Half of the entries would only bring complaints about the others.
      if (signal?.aborted) return isWhole;
      const settings = selectRequestSettings(state);
      const original = await fetchJsonFile(loadConfigUrl, { ...settings, online: false, expects: 'object' });
      const resolved = await buildConfig(original.content ?? data, entries, data);
      if (signal?.aborted || (resolved === data && deepEqual(entries, includeList))) return isWhole;
      if (!hasTabs(resolved)) {
        log.error('the include files bring no tabs, the configuration stays as it is');
        return isWhole;
      }
      if (resolved !== data) await handsOff();
      if (!signal?.aborted) dispatch(setConfig(resolved, entries));
    } catch (error) {
      log.error(error);
    }
    return isWhole;
  };
