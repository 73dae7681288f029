/*
 * Builds a handle that reports screen views to Firebase. Collection is switched on by the first
 * event, not when the service starts.
 */
import { applog } from '@/foundation/log/applog';
import { firebaseAnalytics } from '@/platform/firebaseAnalytics';
import { setAllowAnalytics } from '@/store/slices/session';
import type { AppDispatch } from '@/store/types';
import type { TrackingHandle } from './trackingHandles';

const log = applog.extend('tracking');

export function startFirebase(dispatch: AppDispatch): TrackingHandle {
  let collection: Promise<void> | undefined;
  return async ({ trackObj, screenName, screenType }) => {
    // Keeping the promise lets later events share this one attempt. Its failure is caught here, so
    // it isn't repeated and logScreenView is still called.
    collection ??= firebaseAnalytics
      .switchOnCollection()
      .catch((error: unknown) => log.warn('Firebase tracking: collection is off: ', error));
    await collection;
    try {
      // Publishers' reports are made for the kind as the name and the readable name as the class.
      await firebaseAnalytics.logScreenView(trackObj ?? { screen_class: screenName, screen_name: screenType });
    } catch (error) {
      dispatch(setAllowAnalytics(false));
      log.warn('Firebase tracking: error calling logScreenView: ', error);
    }
  };
}
