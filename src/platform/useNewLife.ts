import { useEffect, useState } from 'react';
import { appStateEvents } from './appState';

/**
 * A web view whose process the system has ended stays dead, whatever it is told. `life` is a key that changes after
 * `end` was called, as soon as the reader is there, so that another view takes its place.
 */
export function useNewLife(): { life: number; end: () => void } {
  const [life, setLife] = useState(0);
  const [hasEnded, setHasEnded] = useState(false);
  useEffect(() => {
    if (!hasEnded) return;
    const begin = (state: string) => {
      if (state !== 'active') return;
      setHasEnded(false);
      setLife((former) => former + 1);
    };
    begin(appStateEvents.current());
    return appStateEvents.onChange(begin);
  }, [hasEnded]);
  return { life, end: () => setHasEnded(true) };
}
