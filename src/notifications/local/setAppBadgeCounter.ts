/*
 * Sets the badge without making the caller wait; the outcome reaches only the optional log.
 */
import type { Logger } from '@/foundation/log/applog';
import { badge } from '@/platform/badge';

export function setAppBadgeCounter(count: number, log?: Logger): void {
  badge.set(count).then(
    () => log?.info(`Badge count set to ${count}`),
    (error) => log?.warn('Badge count not set: ', error),
  );
}
