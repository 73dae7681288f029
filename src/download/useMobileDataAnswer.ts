import { useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useReaction } from '@/ui/useReaction';
import { selectMobileDataAllowed } from './selectMobileDataAllowed';

/** Goes on with a wish that has waited for the answer about mobile data. Each time it is asked for, it is a new record. */
export function useMobileDataAnswer<Wish extends object>(wish: Wish | undefined, goOn: (wish: Wish) => void): void {
  const hasWifi = useNetInfo()?.wifiConnect === true;
  const isAsking = useAppSelector(({ session }) => session.showAllowDownload);
  const isAllowed = useAppSelector(selectMobileDataAllowed);
  const [declined, decline] = useState<Wish>();

  useReaction('go on with the answer about mobile data', [wish, isAsking, isAllowed], () => {
    if (!wish || isAsking) return;
    // Wi-Fi closes the question by itself. A "no" that was given before still holds.
    if (isAllowed || (hasWifi && wish !== declined)) goOn(wish);
    else decline(wish);
  });
}
