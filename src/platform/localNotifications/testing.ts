import type { LocalNotification, LocalNotifications } from './types';

const shown: LocalNotification[] = [];

export const localNotifications: LocalNotifications = {
  createChannel: async () => {},
  show: async (notification) => String(shown.push(notification)),
};

/** What was shown since the last call. */
export const takeShown = (): LocalNotification[] => shown.splice(0);
