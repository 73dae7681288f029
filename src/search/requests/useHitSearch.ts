/*
 * Creates one HitSearch per mounted view, held in state so that renders share it, rerenders on its
 * progress, and calls `show(undefined)` when the view unmounts.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useAppStore } from '@/store/hooks';
import { HitSearch } from './HitSearch';

/** A view's own searches, which end with it. */
export function useHitSearch() {
  const store = useAppStore();
  const [search] = useState(() => new HitSearch(store));
  const progress = useSyncExternalStore(search.subscribe, search.getProgress);
  useEffect(() => () => search.show(undefined), [search]);
  return { search, ...progress };
}
