import { setBadgeCountAsync } from 'expo-notifications';
import { keyValueStore } from '../keyValueStore';
import type { Badge } from './types';

const COUNT = 'badgeCount';

export const badge: Badge = {
  // Each message may find a new process, in which the library begins at 0.
  count: async () => Number(await keyValueStore.get(COUNT)),
  async set(count) {
    if (!(await setBadgeCountAsync(count))) throw new Error('This launcher shows no numbers');
    await keyValueStore.set(COUNT, String(count));
  },
};
