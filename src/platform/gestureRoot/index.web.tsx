import { useEffect } from 'react';
import { View } from 'react-native';
import { followTouches } from './followTouches';
import type { GestureRootProps } from './types';

/** Browsers need nothing around gestures, and their library is a third of the app: it comes with the first of them. */
export function GestureRoot({ onHold, ...props }: GestureRootProps) {
  useEffect(() => {
    // Each turn of a wheel holds the page for a moment.
    const follow = () => onHold(false);
    window.addEventListener('wheel', follow, { passive: true });
    return () => window.removeEventListener('wheel', follow);
  }, [onHold]);
  return <View {...props} {...followTouches(onHold)} />;
}
