import { useState } from 'react';
import type { NetworkStatus } from '@/foundation/records/network';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { useNetInfo } from '@/ui/device/NetInfoProvider';

/** Whether everything is there that the first screen needs. Offline that is the stored configuration. */
export function isStartComplete({ config, session }: RootState, network: NetworkStatus | undefined): boolean {
  if (!config.data || typeof network?.isInternetReachable !== 'boolean') return false;
  return !network.isInternetReachable || (session.staticFilesLoaded === true && session.messageConfigLoaded);
}

/** Stays true: later loads happen behind the screens. */
export function useIsLoaded(): boolean {
  const network = useNetInfo();
  const isComplete = useAppSelector((state) => isStartComplete(state, network));
  const [isLoaded, setIsLoaded] = useState(false);
  if (isComplete && !isLoaded) setIsLoaded(true);
  return isLoaded || isComplete;
}
