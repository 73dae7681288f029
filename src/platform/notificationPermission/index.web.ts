import type { NotificationPermission } from './types';

/** Some browsers show notifications for installed apps only. */
const isOffered = () => 'Notification' in window;

export const notificationPermission: NotificationPermission = {
  isGranted: async () => isOffered() && Notification.permission === 'granted',
  request: async () => isOffered() && (await Notification.requestPermission()) === 'granted',
};
