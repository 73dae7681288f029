import type { NotificationPermission } from './types';

/** Some browsers show notifications for installed apps only. */
const isOffered = () => 'Notification' in window;

/** Milliseconds after which an unanswered question counts as a no: the browser's small window is easily overlooked. */
const PATIENCE = 10_000;
const patience = () => new Promise<void>((resolve) => setTimeout(resolve, PATIENCE));

export const notificationPermission: NotificationPermission = {
  isGranted: async () => isOffered() && Notification.permission === 'granted',
  request: async () =>
    isOffered() && (await Promise.race([Notification.requestPermission(), patience()])) === 'granted',
};
