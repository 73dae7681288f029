import { useRef } from 'react';
import type { UsePull } from './usePullTypes';

/** Points that a finger has to go. */
const ENOUGH = 60;

/** Browsers tell nothing of a drag, so the finger is watched. */
export const usePull: UsePull = (isHorizontal, onPull) => {
  const start = useRef<{ x: number; y: number }>(undefined);
  return {
    touches: {
      onTouchStart: ({ nativeEvent: { touches } }) => {
        const [finger] = touches;
        start.current = finger && touches.length === 1 ? { x: finger.pageX, y: finger.pageY } : undefined;
      },
      onTouchEnd: ({ nativeEvent }) => {
        const [finger] = nativeEvent.changedTouches;
        const from = start.current;
        start.current = undefined;
        if (!from || !finger) return;
        const [x, y] = [Math.abs(finger.pageX - from.x), Math.abs(finger.pageY - from.y)];
        const [along, across] = isHorizontal ? [x, y] : [y, x];
        if (along > ENOUGH && along > 2 * across) onPull();
      },
    },
    begin: () => {},
    move: () => {
      start.current = undefined;
    },
    end: () => {},
  };
};
