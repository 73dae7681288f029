import type { Logger } from '@/foundation/log/applog';
import type { PushMessage } from '@/platform/push/types';

/** What announces a new issue. The form of the values is between the sender and the server that has the issue. */
export type NewsstandPushData = {
  pubday: string;
  tenant?: string;
  paper?: string;
  /** "YYYY-MM-DD", for the fCMS server. */
  epaperDate?: string;
};

/** Nothing for a message that announces no issue. */
export function readNewsstandPush(data: PushMessage['data'], log: Logger): NewsstandPushData | undefined {
  const { content_available: isAvailable, pubday, tenant, paper, epaperDate } = data;
  if (!isAvailable) {
    log.info(`Firebase: no action, content_available is not set correctly: ${JSON.stringify(data)}`);
    return undefined;
  }
  if (!pubday) {
    log.info(`Firebase: NewsStand download detected with missing pubday info: ${JSON.stringify(data)}`);
    return undefined;
  }
  return { pubday, tenant, paper, epaperDate };
}
