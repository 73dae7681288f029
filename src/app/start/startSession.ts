/*
 * Prepares the store for a new run of the app: first it clears what belonged to the last session,
 * then it makes sure of an app ID, and then it gathers facts about the device. The hash and the
 * user agent arrive in the store whenever they are ready, while the device description is awaited.
 */
import { getEnvType, getEnvVersion } from '@/foundation/buildValues';
import { stringToSha256 } from '@/foundation/digest';
import { applog } from '@/foundation/log/applog';
import { operatingSystem } from '@/foundation/operatingSystem';
import { deviceFacts } from '@/platform/device';
import { createUuid } from '@/platform/uuid';
import { batch } from '@/store/batch';
import { fillIn } from '@/store/fillIn';
import { resetSessionData } from '@/store/sharedActions';
import { setCode, setNextScreen } from '@/store/slices/loginReducer';
import { setUserAgent } from '@/store/slices/session';
import { setAppID, setApplicationData, setHashedAppID } from '@/store/slices/settingsReducer';
import type { AppThunk } from '@/store/types';
import { trackScreen } from '@/tracking/trackScreen';
import { getZarnDeviceType } from '@/ui/device/getZarnDeviceType';

const log = applog.extend('AppContainer');

const describeDevice = (): AppThunk<Promise<void>> => async (dispatch) => {
  // Both awaits stand inside the argument, so nothing is dispatched until both have answered, or
  // if either fails.
  dispatch(
    setApplicationData({
      deviceName: deviceFacts.name,
      type: getEnvType(),
      version: getEnvVersion(),
      system: operatingSystem(),
      platform: 'native',
      androidId: await deviceFacts.deviceId(),
      detectDeviceType: await getZarnDeviceType(),
    }),
  );
};

/** Gives this run of the app its identity and a clean slate. */
export const startSession = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  batch(() => {
    dispatch(resetSessionData());
    dispatch(setCode());
    dispatch(setNextScreen());
    // Made only if missing, so the ID stays the same from run to run.
    if (!getState().settingsReducer.appID) fillIn(() => dispatch(setAppID(createUuid())));
  });
  void dispatch(trackScreen('Tidegram', `Tidegram ${getEnvVersion()}, ${operatingSystem()}, start`));
  // Read after the batch, or a newly made ID would be missed.
  const { appID, hashedAppID } = getState().settingsReducer;
  const complain = (error: unknown) => log.warn('the device could not be described: ', error);
  if (!hashedAppID) stringToSha256(appID).then((hash) => fillIn(() => dispatch(setHashedAppID(hash))), complain);
  deviceFacts.userAgent().then((userAgent) => dispatch(setUserAgent(userAgent)), complain);
  // With `complain` attached, a failure is logged and the start goes on.
  await dispatch(describeDevice()).catch(complain);
};
