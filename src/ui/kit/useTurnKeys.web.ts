import { useEffect, useEffectEvent } from 'react';
import type { TurnKeys } from './useTurnKeys';

const steps: Record<string, 1 | -1> = { ArrowLeft: -1, PageUp: -1, ArrowRight: 1, PageDown: 1 };

/** Turns pages with the keyboard, wherever the focus is. A zoomed page takes the arrows for itself before. */
export const useTurnKeys: TurnKeys = (isActive, turn) => {
  const press = useEffectEvent((event: KeyboardEvent) => {
    const step = steps[event.key];
    if (!step || event.defaultPrevented || event.ctrlKey || event.metaKey || event.altKey) return;
    event.preventDefault();
    turn(step);
  });
  useEffect(() => {
    if (!isActive) return;
    const listening = new AbortController();
    window.addEventListener('keydown', (event) => press(event), { signal: listening.signal });
    return () => listening.abort();
  }, [isActive]);
};
