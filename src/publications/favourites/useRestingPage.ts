import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Browsers don't tell when a swipe has come to rest: it has when nothing moved for this long. */
const REST = 80;

/** Halves count for the later page. */
export const pageAt = (offset: number, pageWidth: number): number =>
  Math.round(Math.round((offset / pageWidth) * 100) / 100);

/** A scroll handler that tells at which page a list has come to rest. */
export function useRestingPage(pageWidth: number, onRest: (page: number) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onRest(pageAt(x, pageWidth)), REST);
  };
}
