import { useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { selectServerToken } from './serverToken';

/**
 * What the e-paper server knows the app by; unset while there is no use in asking it. With another value it may give
 * what it has refused before.
 */
export function useServerAccess(): string | undefined {
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const token = useAppSelector(selectServerToken);
  const ticket = useAppSelector(({ loginReducer }) => loginReducer.plakorticket);
  if (!isOnline) return undefined;
  return token === undefined ? ticket : token || undefined;
}
