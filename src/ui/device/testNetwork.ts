import { applog } from '@/foundation/log/applog';
import { network } from '@/platform/network';
import type { RootState } from '@/store/types';
import { reachabilityTargets } from './networkRules';

const log = applog.extend('NetInfoProvider');

/** Has the internet tested, at once and from then on, while the app is in the foreground. */
export function testNetwork(state: Pick<RootState, 'settingsReducer'>, isActive: boolean): void {
  const [target, otherwise] = reachabilityTargets(state);
  log.info(`configure netInfo Test: ${isActive} with url: ${target.url}`);
  network.configure({
    ...target,
    otherwise,
    interval: 60000,
    retryInterval: 5000,
    timeout: 15000,
    shouldTest: () => isActive,
    onTested: (status, isExpected) =>
      log.info(`reachability test ${isExpected ? 'ok' : 'failed'}, http response: ${status}`),
  });
}
