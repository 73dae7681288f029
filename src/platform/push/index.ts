/*
 * Receives push messages through expo-notifications and hands them on in the form that
 * toPushMessage gives them. Messages that arrive with the app in front, and taps, go to the added
 * listeners; those for the background come through a headless task. That task passes them on only
 * once enable() has stored its switch, which lies in the key-value store because the task may run
 * in a later process.
 */
import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  type Notification,
  subscribeToTopicAsync,
  unsubscribeFromTopicAsync,
} from 'expo-notifications';
import { AppRegistry } from 'react-native';
import { keyValueStore } from '../keyValueStore';
import { toPushMessage } from './toPushMessage';
import type { PushService } from './types';

/** The native side in native/push runs it, with what the sender added for the app. */
const TASK = 'ReactNativeFirebaseMessagingHeadlessTask';

const ENABLED = 'pushMessagesEnabled';
const isEnabled = async () => (await keyValueStore.get(ENABLED)) === 'true';

/**
 * Title and body are read from the content itself, and its data becomes the message's data.
 */
const messageOf = ({ request: { content } }: Notification) => toPushMessage(content, content.data);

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
    AppRegistry.registerHeadlessTask(TASK, () => async (data) => {
      try {
        // The switch is read for each message, so enable() works without registering again. The
        // data holds no separate notification, so title and body stay undefined.
        if (await isEnabled()) await receive(toPushMessage(undefined, data));
      } catch (error) {
        // React Native wouldn't end a task that rejects, and Android would keep the phone awake for it.
        console.error('push message: ', error);
      }
    });
  },
  enable: () => keyValueStore.set(ENABLED, 'true'),
  isEnabled,
};
