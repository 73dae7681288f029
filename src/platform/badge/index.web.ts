/*
 * Shows the number through the browser and remembers it until the page is reloaded.
 */
import type { Badge } from './types';

let current = 0;

export const badge: Badge = {
  count: async () => current,
  async set(count) {
    if (!('setAppBadge' in navigator)) throw new Error('This browser shows no numbers');
    await navigator.setAppBadge(count);
    current = count;
  },
};
