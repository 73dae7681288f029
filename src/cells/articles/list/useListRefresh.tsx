import { useState } from 'react';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { RefreshControl } from '@/ui/kit/RefreshControl';
import { useActivityColor } from '@/ui/look/listingColors';

/** The pull that fetches a list anew. */
export function useListRefresh(onRefresh: () => Promise<void>) {
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const color = useActivityColor();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    await onRefresh();
    setIsRefreshing(false);
  };
  // Offline it stays in place, switched off: without it the list would be built anew.
  return (
    <RefreshControl
      enabled={isOnline}
      refreshing={isRefreshing}
      onRefresh={() => void refresh()}
      colors={[color]}
      tintColor={color}
    />
  );
}
