/*
 * Empties the queue of waiting messages by starting a download for those that announce an issue.
 * Each message is read, passed to the loader that suits the configured server, and marked; marked
 * entries are removed together at the end. Downloads may still be running when this returns.
 */
import { selectServer } from '@/backends/backends';
import { applog } from '@/foundation/log/applog';
import type { PushMessage } from '@/platform/push/types';
import type { AppThunk } from '@/store/types';
import { loadCompleteEdition } from '../newsstand/loadCompleteEdition';
import { loadNewsstandZip } from '../newsstand/loadNewsstandZip';
import { readNewsstandPush } from '../newsstand/readNewsstandPush';
import {
  clearProcessedNotifications,
  getPendingNotifications,
  getQueueStats,
  markNotificationProcessed,
} from './notificationQueue';

const log = applog.extend('notifications');

/** Has the edition of a message loaded, and doesn't wait for it. */
const startDownload =
  ({ data }: PushMessage): AppThunk =>
  (dispatch, getState) => {
    const push = readNewsstandPush(data, log);
    if (!push) return;
    const { packsIssues } = selectServer(getState());
    void dispatch(packsIssues ? loadNewsstandZip(push) : loadCompleteEdition(push, { isInternetReachable: true }));
  };

/** Takes up the messages that came while the app wasn't in front. One that fails isn't tried again. */
export const workOffNotifications = (): AppThunk => (dispatch) => {
  const { pending, oldestTimestamp } = getQueueStats();
  if (pending === 0) return log.info('No pending notifications in queue');
  log.info(`${pending} pending notifications since ${oldestTimestamp}`);
  // The pending list is a filtered copy, so marking entries inside the loop doesn't disturb it.
  for (const { notification, timestamp } of getPendingNotifications()) {
    // Milliseconds become seconds: a message queued 4500 ms ago is logged as 4.5.
    log.info(`notification of ${(Date.now() - Date.parse(timestamp)) / 1000} seconds ago`);
    try {
      dispatch(startDownload(notification));
    } catch (error) {
      log.warn('notification failed: ', error);
    }
    // Placed after the try, so messages that threw or announced no issue are marked too, and go
    // with the rest.
    markNotificationProcessed(notification);
  }
  clearProcessedNotifications();
  log.info(`${getQueueStats().total} notifications remain`);
};
