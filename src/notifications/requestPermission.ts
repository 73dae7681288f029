import type { NotificationConfig } from '@/config/formats/remoteConfig/notifications';
import { applog } from '@/foundation/log/applog';
import { notificationPermission } from '@/platform/notificationPermission';
import { setNotificationAction } from '@/store/slices/session';
import type { AppDispatch } from '@/store/types';

const log = applog.extend('notifications');

/** Whether a push service may show its messages; the reader is asked unless that is known. Rejects without an answer. */
export async function requestSinglePermission(
  { enabled }: Pick<NotificationConfig, 'enabled'>,
  dispatch?: AppDispatch,
): Promise<boolean> {
  if (enabled !== true) return false;
  try {
    if (await notificationPermission.isGranted()) return true;
    dispatch?.(setNotificationAction(true));
    try {
      return await notificationPermission.request();
    } finally {
      dispatch?.(setNotificationAction(false));
    }
  } catch (error) {
    log.warn('notification permission: ', error);
    throw error;
  }
}

/** Asks for the first service in use. Without one, and without an answer from the system, it is a no. */
export async function requestUserPermission(
  services: readonly NotificationConfig[],
  dispatch?: AppDispatch,
): Promise<boolean> {
  const service = services.find(({ enabled }) => enabled === true);
  return service ? requestSinglePermission(service, dispatch).catch(() => false) : false;
}
