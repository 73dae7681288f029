import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import type { NotificationPermission } from './types';

let hasRefused = false;

const isGranted = async () => (await getPermissionsAsync()).granted;

export const notificationPermission: NotificationPermission = {
  isGranted,
  async request() {
    // Android opens its dialog a second time, which would follow the first at once.
    if (hasRefused) return isGranted();
    const { granted } = await requestPermissionsAsync();
    hasRefused = !granted;
    return granted;
  },
};
