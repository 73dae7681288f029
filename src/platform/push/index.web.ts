import { holdsActiveTab } from '../activeTab/index.web';
import { createListeners } from '../listeners';
import { toPushMessage } from './toPushMessage';
import type { PushMessage, PushService } from './types';

/** What the service worker tells its pages. */
type Told = { type: 'push' | 'tapped'; message: { notification?: unknown; data?: unknown } };

const messages = createListeners<PushMessage>();
const taps = createListeners<PushMessage>();
let receiveInBackground: ((message: PushMessage) => Promise<void>) | undefined;

navigator.serviceWorker?.addEventListener('message', ({ data: told }: MessageEvent<Told | undefined>) => {
  if ((told?.type !== 'push' && told?.type !== 'tapped') || !holdsActiveTab()) return;
  const message = toPushMessage(told.message.notification, told.message.data);
  if (told.type === 'tapped') taps.tell(message);
  else if (document.visibilityState === 'visible') messages.tell(message);
  else void receiveInBackground?.(message);
});

/** Senders would need a key of the publisher's for browsers, which no configuration has. */
const noSender = () => Promise.reject(new Error('Browsers are not subscribed to push messages'));

export const pushService: PushService = {
  getToken: noSender,
  subscribe: noSender,
  unsubscribe: noSender,
  onMessage: messages.add,
  onTapped: taps.add,
  getLaunchMessage: async () => undefined,
  setBackgroundReceiver(receive) {
    receiveInBackground = receive;
  },
  // The service worker hears of messages as soon as it is there.
  enable: async () => {},
  isEnabled: async () => 'serviceWorker' in navigator,
};
