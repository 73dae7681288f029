/*
 * Holds the number in memory, without any icon.
 */
import type { Badge } from './types';

let current = 0;

export const badge: Badge = {
  count: async () => current,
  async set(count) {
    current = count;
  },
};
