import type { NotificationConfig } from '@/config/formats/remoteConfig/notifications';
import { applog } from '@/foundation/log/applog';
import { setNotificationToken } from '@/store/slices/settingsReducer';
import type { AppThunk } from '@/store/types';
import { requestSinglePermission } from './requestPermission';
import { setUpCleverPush } from './setUpCleverPush';
import { setUpFirebase } from './setUpFirebase';
import { cleanupNotifications, runLater } from './subscriptions';

const log = applog.extend('notifications');

/** Milliseconds by which Firebase is ahead. */
const BEFORE_CLEVERPUSH = 2000;

/** Only a refusal stops it: where the system gives no answer, messages may still come. */
const startFirebase =
  (service: NotificationConfig): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isAllowed = await requestSinglePermission(service, dispatch).catch(() => true);
    if (isAllowed) return dispatch(setUpFirebase(service));
    if (getState().settingsReducer.notificationToken === undefined) {
      log.info('no firebase push init, permission not granted.');
      return;
    }
    dispatch(setNotificationToken(''));
    log.info('no firebase push init, permission not granted, remove fCMS push token.');
  };

/** CleverPush has messages of its own inside the app, which need no permission. */
const startCleverPush =
  (service: NotificationConfig): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await requestSinglePermission(service, dispatch).catch(() => undefined);
    await setUpCleverPush(service);
  };

/** Sets up the configured push services, in place of what was set up before. The reader may be asked for permission. */
export const initNotification =
  (services: readonly NotificationConfig[]): AppThunk =>
  (dispatch) => {
    cleanupNotifications();
    const begin = (start: AppThunk<Promise<void>>) =>
      void dispatch(start).catch((error) => log.warn('push messages not set up: ', error));
    for (const service of services) {
      if (!service) log.warn('missing notification configuration.');
      else if (service.type === 'firebase') {
        if (service.enabled === true) begin(startFirebase(service));
        else log.info('firebase notification disabled.');
      } else if (service.type === 'cleverpush') {
        if (service.enabled === true && service.id) runLater(BEFORE_CLEVERPUSH, () => begin(startCleverPush(service)));
        else log.info('cleverpush notification disabled by config.');
      } else log.warn(`unknown notification type ${service.type}.`);
    }
  };
