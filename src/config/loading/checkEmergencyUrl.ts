/*
 * Asks for the header of the emergency address and stores whether it answered. The address is read
 * from the messages configuration, so that has to be in the store before.
 */
import { selectMessagesConfig } from '@/config/accessors/messagesConfig';
import { fetchHeader } from '@/files/cachedFetch/fetchHeader';
import { applog } from '@/foundation/log/applog';
import { setEmergencyIsValid } from '@/store/slices/messages';
import type { AppThunk } from '@/store/types';
import { selectRequestSettings } from './requestSettings';

const log = applog.extend('checkEmergencyUrl');

/** The publisher's emergency page is shown while it answers. */
export const checkEmergencyUrl = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const url = selectMessagesConfig(getState())?.emergencyUrl;
  const header = url ? await fetchHeader(url, selectRequestSettings(getState())) : undefined;
  // Both conditions must hold: a loaded header with status 204 gives false, and so does a missing
  // address, for which no request is sent.
  const isValid = header?.status === 'loaded' && header.httpStatus === 200;
  if (url && !isValid) log.info(`Invalid emergencyUrl ${url} configured. No data available.`);
  dispatch(setEmergencyIsValid(isValid));
};
