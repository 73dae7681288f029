import { getBadgeCountAsync, setBadgeCountAsync } from 'expo-notifications';
import type { Badge } from './types';

export const badge: Badge = {
  count: getBadgeCountAsync,
  async set(count) {
    if (!(await setBadgeCountAsync(count))) throw new Error('This launcher shows no numbers');
  },
};
