/*
 * Switches the platform's push service on and tells whether it is on, with failures logged in both
 * cases.
 */
import { applog } from '@/foundation/log/applog';
import { pushService } from '@/platform/push';

const log = applog.extend('FirebaseServiceControl');

/** Has messages reach the app also while it isn't running. */
export async function enableFirebaseMessagingService(): Promise<void> {
  try {
    await pushService.enable();
    log.info(`[FirebaseServiceControl] enabled: ${await isFirebaseMessagingServiceEnabled()}`);
  } catch (error) {
    log.warn('[FirebaseServiceControl] Failed to enable service: ', error);
    // Passed on so that the caller learns of it.
    throw error;
  }
}

export async function isFirebaseMessagingServiceEnabled(): Promise<boolean> {
  try {
    return await pushService.isEnabled();
  } catch (error) {
    log.warn('[FirebaseServiceControl] ', error);
    // A state that can't be read counts as off, so this query doesn't reject.
    return false;
  }
}
