import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  type Notification,
  registerTaskAsync,
  subscribeToTopicAsync,
  unsubscribeFromTopicAsync,
} from 'expo-notifications';
import { defineTask, isTaskRegisteredAsync } from 'expo-task-manager';
import { appStateEvents } from '../appState';
import { toPushMessage } from './toPushMessage';
import type { PushService } from './types';

const TASK = 'ReactNativeFirebaseMessagingHeadlessTask';

const messageOf = ({ request: { content } }: Notification) => toPushMessage(content, content.data);

/** The task is also run when the reader presses a button of a notification. */
type TaskData = { notification?: unknown; data?: unknown; actionIdentifier?: string };

export const pushService: PushService = {
  getToken: async () => String((await getDevicePushTokenAsync()).data),
  subscribe: async (topic) => void (await subscribeToTopicAsync(topic)),
  unsubscribe: async (topic) => void (await unsubscribeFromTopicAsync(topic)),
  onMessage(listener) {
    const subscription = addNotificationReceivedListener((notification) => listener(messageOf(notification)));
    return () => subscription.remove();
  },
  onTapped(listener) {
    const subscription = addNotificationResponseReceivedListener(({ notification }) =>
      listener(messageOf(notification)),
    );
    return () => subscription.remove();
  },
  async getLaunchMessage() {
    const response = getLastNotificationResponse();
    return response ? messageOf(response.notification) : undefined;
  },
  setBackgroundReceiver(receive) {
    defineTask<TaskData>(TASK, async ({ data: { notification, data, actionIdentifier } }) => {
      // In front, the listeners hear of the message as well.
      if (actionIdentifier || appStateEvents.current() === 'active') return;
      await receive(toPushMessage(notification, data));
    });
  },
  enable: async () => void (await registerTaskAsync(TASK)),
  isEnabled: () => isTaskRegisteredAsync(TASK),
};
