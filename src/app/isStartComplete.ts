import type { NetworkStatus } from '@/foundation/records/network';
import type { RootState } from '@/store/types';

/** Whether everything is there that the first screen needs. Offline that is the stored configuration. */
export function isStartComplete({ config, session }: RootState, network: NetworkStatus | undefined): boolean {
  if (!config.data || typeof network?.isInternetReachable !== 'boolean') return false;
  return !network.isInternetReachable || (session.staticFilesLoaded === true && session.messageConfigLoaded);
}
