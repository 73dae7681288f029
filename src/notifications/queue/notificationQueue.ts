import { applog } from '@/foundation/log/applog';
import type { PushMessage } from '@/platform/push/types';

/** A message that came while the app wasn't in front. */
export type QueuedNotification = {
  notification: PushMessage;
  /** ISO 8601, UTC. */
  timestamp: string;
  processed: boolean;
};

const log = applog.extend('notificationQueue');

/** In the order of arrival, and gone with the process. */
let queue: QueuedNotification[] = [];

export function enqueueNotification(notification: PushMessage): void {
  queue.push({ notification, timestamp: new Date().toISOString(), processed: false });
  log.info(`${queue.length} in the queue, new: ${JSON.stringify(notification.data)}`);
}

export const getPendingNotifications = (): QueuedNotification[] => queue.filter(({ processed }) => !processed);

/** Entries are told apart by their message itself: an equal one is another entry. */
export function markNotificationProcessed(notification: PushMessage): void {
  const index = queue.findIndex((entry) => entry.notification === notification);
  const entry = queue[index];
  if (!entry) return;
  entry.processed = true;
  log.info(`processed: ${index}`);
}

export function clearProcessedNotifications(): void {
  const pending = getPendingNotifications();
  const removed = queue.length - pending.length;
  queue = pending;
  if (removed > 0) log.info(`${removed} removed from the queue, ${pending.length} remain`);
}

export function clearAllNotifications(): void {
  if (queue.length > 0) log.info(`${queue.length} removed from the queue`);
  queue = [];
}

export function getQueueStats() {
  const pending = getPendingNotifications().length;
  return {
    total: queue.length,
    processed: queue.length - pending,
    pending,
    oldestTimestamp: queue[0]?.timestamp ?? null,
    newestTimestamp: queue.at(-1)?.timestamp ?? null,
  };
}
