import { selectConfig } from '@/config/accessors/configValue';
import { member } from '@/config/look/element';
import { firstScreenIsDrawn } from '@/foundation/firstScreen';
import { applog } from '@/foundation/log/applog';
import { firebaseAnalytics } from '@/platform/firebaseAnalytics';
import { batch } from '@/store/batch';
import { addTrackingProvider, setAllowAnalytics } from '@/store/slices/session';
import type { AppDispatch, AppThunk } from '@/store/types';
import { startFirebase } from './services/startFirebase';
import { startMatomo } from './services/startMatomo';
import { startSnowplow } from './services/startSnowplow';
import { startUpscore } from './services/startUpscore';
import {
  type TrackingHandle,
  type TrackingService,
  trackingHandles,
  trackingServices,
} from './services/trackingHandles';

const log = applog.extend('tracking');

type Start = (
  block: unknown,
  dispatch: AppDispatch,
) => TrackingHandle | undefined | Promise<TrackingHandle | undefined>;

const starts: Record<TrackingService, Start> = {
  snowplow: startSnowplow,
  matomo: startMatomo,
  firebase: (_block, dispatch) => startFirebase(dispatch),
  upscore: startUpscore,
};

/** Google goes on counting readers where an earlier configuration has let it. */
async function stopFirebase(): Promise<void> {
  try {
    await firebaseAnalytics.switchOffCollection();
  } catch (error) {
    log.warn('Firebase tracking: collection is not off: ', error);
  }
}

/** Starts the analytics services that the configuration enables. One that can't start is left out. */
export const initTracking = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const analytics = selectConfig(getState(), 'analytics');
  const enabled = trackingServices.filter((name) => member(member(analytics, name), 'enabled') === true);
  if (analytics && enabled.length === 0) log.info('No tracking configured.');
  // Known before the first client has loaded, so that nobody else starts them too.
  dispatch(setAllowAnalytics(enabled.length > 0));

  await firstScreenIsDrawn();
  if (!enabled.includes('firebase')) void stopFirebase();
  const started = await Promise.all(
    enabled.map(async (name) => {
      try {
        return { name, handle: await starts[name](member(analytics, name), dispatch) };
      } catch (error) {
        log.error(`${name} has not started: `, error);
        return { name, handle: undefined };
      }
    }),
  );
  // All at once: events that wait already would otherwise reach only the first.
  batch(() => {
    for (const { name, handle } of started) {
      if (!handle) continue;
      trackingHandles[name] = handle;
      dispatch(addTrackingProvider(name));
    }
  });
};
