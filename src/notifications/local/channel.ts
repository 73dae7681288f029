/*
 * Registers the channel whose id local notifications are shown under, and turns a failure into a
 * warning in the log that the caller passes in.
 */
import type { Logger } from '@/foundation/log/applog';
import { localNotifications } from '@/platform/localNotifications';

export const CHANNEL = 'default_channel';

/** Never rejects. */
export async function createNotificationChannel(log: Logger): Promise<void> {
  try {
    await localNotifications.createChannel({ id: CHANNEL, name: 'NewsStand Download' });
    log.info(`notification channel created: ${CHANNEL}`);
  } catch (error) {
    log.warn('notification channel not created: ', error);
  }
}
