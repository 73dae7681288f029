/*
 * Sets up channels with Expo's notifications, but shows the notifications themselves with a native
 * module, which takes the picture as a URL.
 */
import { requireNativeModule } from 'expo';
import { AndroidImportance, setNotificationChannelAsync } from 'expo-notifications';
import { documents } from '../documents';
import type { LocalNotifications } from './types';

type PictureNotification = {
  show(channel: string, title: string, body: string, picture: string | null): Promise<number>;
};

export const localNotifications: LocalNotifications = {
  async createChannel({ id, name }) {
    await setNotificationChannelAsync(id, { name, importance: AndroidImportance.HIGH, enableVibrate: false });
  },
  async show({ channel, title, body, picture }) {
    // Looked up on each call, so a build without the module fails here and not at the import.
    const native = requireNativeModule<PictureNotification>('PictureNotification');
    return String(await native.show(channel, title, body, picture ? documents.toUrl(picture) : null));
  },
};
