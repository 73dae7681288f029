/*
 * Holds back the store's notifications while a batch runs. The depth is shared by all callers, so
 * with nested batches the outermost one does the telling, even when its run throws.
 */
import type { StoreEnhancer } from '@reduxjs/toolkit';

let depth = 0;
const waiting = new Set<() => void>();

/** Groups the dispatches made inside `run`: subscribers are told once, after the last of them. */
export function batch(run: () => void): void {
  depth += 1;
  try {
    run();
  } finally {
    depth -= 1;
    if (depth === 0) {
      // Copied and cleared first, so that a subscriber who starts a batch of its own finds an
      // empty set.
      const notifications = [...waiting];
      waiting.clear();
      for (const notify of notifications) notify();
    }
  }
}

export const batchEnhancer: StoreEnhancer = (createStore) => (reducer, preloadedState) => {
  const store = createStore(reducer, preloadedState);
  const listeners = new Set<{ call: () => void }>();
  const notify = () => {
    // A listener that an earlier one has removed in this round is skipped.
    for (const listener of [...listeners]) if (listeners.has(listener)) listener.call();
  };
  store.subscribe(() => {
    if (depth > 0) waiting.add(notify);
    else notify();
  });
  return {
    ...store,
    subscribe(call) {
      const listener = { call };
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
};
