import { applog } from '@/foundation/log/applog';
import { opener } from '@/platform/opener';

const log = applog.extend('openStore');

/** Opens the app's page in the store, outside the app. */
export function openStore(address: string | undefined): void {
  opener.open(address ?? '').then(
    () => log.info(`opened ${address}`),
    (error) => log.warn(`could not open ${address}: ${error}`),
  );
}
