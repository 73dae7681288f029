import { useEffect, useState } from 'react';
import { useGeneralTimeout } from '@/config/accessors/configValue';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { RefreshControl } from '@/ui/kit/RefreshControl';
import { useActivityColor } from '@/ui/look/listingColors';
import { refreshEdition } from './refreshEdition';

type Progress = 'asked' | 'loading' | undefined;

/** The pull that fetches the current issue anew; it shows until the issue list is there, or long enough. */
export function useRefresh(isOffered: boolean) {
  const dispatch = useAppDispatch();
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const isLoading = useAppSelector((state) => state.session.isEditionsLoading);
  const color = useActivityColor();
  const timeout = useGeneralTimeout();
  const [progress, setProgress] = useState<Progress>();
  if (progress === 'asked' && isLoading) setProgress('loading');
  if (progress === 'loading' && !isLoading) setProgress(undefined);

  const isRefreshing = progress !== undefined;
  useEffect(() => {
    if (!isRefreshing) return;
    const timer = setTimeout(() => setProgress(undefined), timeout);
    return () => clearTimeout(timer);
  }, [isRefreshing, timeout]);

  const refresh = () => {
    setProgress('asked');
    dispatch(refreshEdition());
  };
  // Offline it stays in place, switched off: without it the page would be built anew.
  return isOffered ? (
    <RefreshControl
      enabled={isOnline}
      refreshing={isRefreshing}
      onRefresh={refresh}
      colors={[color]}
      tintColor={color}
    />
  ) : undefined;
}
