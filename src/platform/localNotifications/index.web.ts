import { documents } from '../documents';
import { createUuid } from '../uuid';
import type { LocalNotifications } from './types';

export const localNotifications: LocalNotifications = {
  // Browsers have one group for each site.
  createChannel: async () => {},
  async show({ title, body, picture }) {
    const registration = await navigator.serviceWorker.ready;
    // The browser fetches pictures by itself, past the service worker that has the documents.
    const image = picture && `data:image/png;base64,${await documents.readBase64(picture)}`;
    const id = createUuid();
    const options = { body, tag: id, icon: image, image };
    await registration.showNotification(title, options);
    return id;
  },
};
