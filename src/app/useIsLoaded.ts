/*
 * Remembers that isStartComplete has held once, whatever the store or network say afterwards.
 */
import { useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { isStartComplete } from './isStartComplete';

/** Stays true: later loads happen behind the screens. */
export function useIsLoaded(): boolean {
  const network = useNetInfo();
  const isComplete = useAppSelector((state) => isStartComplete(state, network));
  const [isLoaded, setIsLoaded] = useState(false);
  // Set while rendering; without the second condition this would repeat endlessly.
  if (isComplete && !isLoaded) setIsLoaded(true);
  return isLoaded || isComplete;
}
