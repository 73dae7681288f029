import { selectConfig } from '@/config/accessors/configValue';
import type { RequestSettings } from '@/files/cachedFetch/fetchFile';
import { applicationNameForUserAgent } from '@/foundation/headers';
import type { RootState } from '@/store/types';

/** What every request outside of views takes from the state. */
export const selectRequestSettings = (state: RootState): RequestSettings => ({
  timeout: selectConfig(state, 'general.timeout') || 5000,
  appName: applicationNameForUserAgent(state.session.userAgent),
});
