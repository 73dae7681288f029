/*
 * Takes a push message to a stored issue without a store: the message is read, a plan is made from
 * the kept state, and the archive is fetched and processed. A message or a state that calls for no
 * download ends the task early, without an error.
 */
import { db } from '@/files/downloadDatabase';
import { addBreadcrumb } from '@/foundation/breadcrumbs';
import { applog } from '@/foundation/log/applog';
import { keyValueStore } from '@/platform/keyValueStore';
import type { PushMessage } from '@/platform/push/types';
import { downloadAndProcessNewsstandZip } from './downloadAndProcessNewsstandZip';
import { readNewsstandState } from './newsstandState';
import { planNewsstandZip } from './planNewsstandZip';
import { readNewsstandPush } from './readNewsstandPush';

const log = applog.extend('newsstandTask');

/**
 * Puts an announced issue on the device, also when the app isn't running: all it knows is what the app has stored.
 * Never rejects.
 */
export async function handleNewsstandBackgroundTask(message: PushMessage): Promise<void> {
  log.info('=== NewsStand Background Task Started ===', message);
  const push = readNewsstandPush(message.data, log);
  if (!push) return;
  try {
    const plan = planNewsstandZip(await readNewsstandState(keyValueStore), push, log);
    if (!plan) return;
    // Processing records change stamps in the database, and in this process no app may have opened
    // it yet.
    await db.init();
    await downloadAndProcessNewsstandZip(plan, push);
    log.info('=== NewsStand Background Task Completed Successfully ===');
  } catch (error) {
    log.error(`NewsStand Background Task Error: ${error}`);
    addBreadcrumb('newsstand', `newsstand background task error: ${error}`);
  }
}
