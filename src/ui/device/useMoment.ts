import { useState } from 'react';
import { findNextReadyTime } from '@/foundation/days';
import { useAppSelector } from '@/store/hooks';
import { useReaction } from '../useReaction';
import { useAppState } from './AppStateProvider';

/** The timers of a computer that sleeps come late, so that one for the whole night wouldn't do. */
const LOOK = 60_000;

/**
 * The moment in milliseconds, for whatever looks at the clock while drawing. It changes when the reader comes back to the
 * app, when a day begins, and when the next issue becomes ready.
 */
export function useMoment(): number {
  const isActive = useAppState() === 'active';
  const editions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  const [moment, setMoment] = useState(Date.now);
  const look = () => setMoment(Date.now());

  useReaction('look at the clock on return', [isActive], () => (isActive ? undefined : look));

  useReaction('wait for the next issue', [isActive, editions, moment], () => {
    if (!isActive) return undefined;
    const next = findNextReadyTime(editions, moment);
    const timer = setInterval(() => Date.now() >= next && look(), LOOK);
    return () => clearInterval(timer);
  });
  return moment;
}
