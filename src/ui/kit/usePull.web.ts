import { useRef } from 'react';
import type { UsePull } from './usePullTypes';

/** Points that a finger has to go. */
const ENOUGH = 60;

/** How far everything at this place is scrolled. */
function sumOffsets(target: unknown, isHorizontal: boolean): number {
  let sum = 0;
  for (let element = target instanceof Element ? target : null; element; element = element.parentElement) {
    sum += isHorizontal ? element.scrollLeft : element.scrollTop;
  }
  return sum;
}

/** Browsers tell nothing of a drag, so the finger is watched. One that scrolls something on the page pulls nothing. */
export const usePull: UsePull = (isHorizontal, onPull) => {
  const start = useRef<{ x: number; y: number; offsets: number }>(undefined);
  return {
    touches: {
      onTouchStart: ({ target, nativeEvent: { touches } }) => {
        const [finger] = touches;
        start.current =
          finger && touches.length === 1
            ? { x: finger.pageX, y: finger.pageY, offsets: sumOffsets(target, isHorizontal) }
            : undefined;
      },
      onTouchEnd: ({ target, nativeEvent }) => {
        const [finger] = nativeEvent.changedTouches;
        const from = start.current;
        start.current = undefined;
        if (!from || !finger || sumOffsets(target, isHorizontal) !== from.offsets) return;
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
