import { useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { selectServer } from './backends';

/**
 * What the e-paper server knows the app by; unset while there is no use in asking it. With another value it may give
 * what it has refused before.
 */
export function useServerAccess(): string | undefined {
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const token = useAppSelector((state) =>
    selectServer(state).hasToken ? state.hugoReducer.jwt || undefined : state.loginReducer.plakorticket,
  );
  return isOnline ? token : undefined;
}
