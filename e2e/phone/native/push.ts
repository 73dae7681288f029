import type { Device, NativeSide } from './device';

/** Push messages, the tasks that they start, and notifications. This build has no Firebase, so there is no token. */
export function createPush(device: Device): NativeSide {
  const permission = async () => ({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' });
  return {
    reactNative: { HeadlessJsTaskSupport: { notifyTaskFinished: (task: number) => device.finishedTasks.push(task) } },
    expo: {
      ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
      ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
      ExpoNotificationsHandlerModule: {},
      ExpoTopicSubscriptionModule: { subscribeToTopicAsync: async () => null },
      // As most launchers, this one shows no numbers.
      ExpoBadgeModule: { setBadgeCountAsync: async () => false },
      ExpoPushTokenManager: {
        async getDevicePushTokenAsync() {
          throw new Error('Default FirebaseApp is not initialized in this process');
        },
      },
      PictureNotification: {
        async show(_channel: string, title: string) {
          device.phone.notifications.push(title);
          return device.phone.notifications.length;
        },
      },
      ExpoNotificationPermissionsModule: { getPermissionsAsync: permission, requestPermissionsAsync: permission },
    },
  };
}
