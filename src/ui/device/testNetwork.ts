import { applog } from '@/foundation/log/applog';
import { network } from '@/platform/network';
import type { RootState } from '@/store/types';
import { reachabilityTarget } from './networkRules';

const log = applog.extend('NetInfoProvider');

/** Has the internet tested, at once and from then on, while the app is in the foreground. */
export function testNetwork(state: Pick<RootState, 'settingsReducer'>, isActive: boolean): void {
  const { url, status } = reachabilityTarget(state);
  log.info(`configure netInfo Test: ${isActive} with url: ${url}`);
  network.configure({
    url,
    expectedStatus: status,
    interval: 60000,
    retryInterval: 5000,
    timeout: 15000,
    shouldTest: () => isActive,
    onTested: (answer) =>
      log.info(`reachability test ${answer === status ? 'ok' : 'failed'}, http response: ${answer}`),
  });
}
