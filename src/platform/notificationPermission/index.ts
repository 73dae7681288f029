import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import type { NotificationPermission } from './types';

export const notificationPermission: NotificationPermission = {
  isGranted: async () => (await getPermissionsAsync()).granted,
  request: async () => (await requestPermissionsAsync()).granted,
};
