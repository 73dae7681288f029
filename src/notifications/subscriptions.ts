import { applog } from '@/foundation/log/applog';

const log = applog.extend('notifications');

/** What the push services were told to call, by the name of the event. */
const listeners = new Map<string, () => void>();
const timers = new Set<ReturnType<typeof setTimeout>>();

function remove(event: string): void {
  const stop = listeners.get(event);
  if (!stop) return;
  listeners.delete(event);
  try {
    stop();
    log.info(`listener removed: ${event}`);
  } catch (error) {
    log.warn(`listener not removed: ${event}: `, error);
  }
}

/** Listens in place of an earlier listener to the same event. */
export function replaceListener(event: string, start: () => () => void): void {
  remove(event);
  listeners.set(event, start());
}

export function runLater(milliseconds: number, work: () => void): void {
  const timer = setTimeout(() => {
    timers.delete(timer);
    work();
  }, milliseconds);
  timers.add(timer);
}

/** Nothing is listened to and nothing pending afterwards. */
export function cleanupNotifications(): void {
  for (const timer of timers) clearTimeout(timer);
  timers.clear();
  for (const event of [...listeners.keys()]) remove(event);
}
