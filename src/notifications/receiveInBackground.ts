import { selectServer } from '@/backends/backends';
import { applog } from '@/foundation/log/applog';
import { flushFileTransport } from '@/foundation/log/logFiles';
import { keyValueStore } from '@/platform/keyValueStore';
import type { PushMessage } from '@/platform/push/types';
import { readStoredSlice } from '@/store/persistence/readStored';
import { handleNewsstandBackgroundTask } from './newsstand/handleNewsstandBackgroundTask';
import { enqueueNotification } from './queue/notificationQueue';

const log = applog.extend('notifications');

/**
 * Takes a message that came while the app wasn't in front. Archives are fetched at once, since the reader wants to find
 * the edition; without them it takes the running app.
 */
export async function receiveInBackground(message: PushMessage): Promise<void> {
  try {
    const config = await readStoredSlice(keyValueStore, 'config');
    if (selectServer({ config }).packsIssues) await handleNewsstandBackgroundTask(message);
    else enqueueNotification(message);
  } catch (error) {
    log.error('push message: ', error);
  }
  await flushFileTransport();
}
