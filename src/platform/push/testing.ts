/*
 * Replaces the push service in tests and keeps its state in module variables. What a test delivers
 * or taps reaches the listeners added through pushService. Nothing is reset here, so topics, token
 * and receiver stay until they are changed.
 */
import { createListeners } from '../listeners';
import type { PushMessage, PushService } from './types';

const messages = createListeners<PushMessage>();
const taps = createListeners<PushMessage>();
const topics = new Set<string>();
let token: string | undefined = 'device';
let isEnabled = false;
let receiveInBackground: ((message: PushMessage) => Promise<void>) | undefined;

export const pushService: PushService = {
  async getToken() {
    if (token === undefined) throw new Error('no push service');
    return token;
  },
  subscribe: async (topic) => void topics.add(topic),
  unsubscribe: async (topic) => void topics.delete(topic),
  onMessage: messages.add,
  onTapped: taps.add,
  getLaunchMessage: async () => undefined,
  setBackgroundReceiver(receive) {
    receiveInBackground = receive;
  },
  async enable() {
    isEnabled = true;
  },
  isEnabled: async () => isEnabled,
};

/** Without one the service is missing. */
export const setDeviceToken = (next: string | undefined): void => {
  token = next;
};
/**
 * A copy, so later subscriptions don't alter a list that a test already holds.
 */
export const subscribedTopics = () => [...topics];
export const deliver = (message: PushMessage): void => messages.tell(message);
export const tap = (message: PushMessage): void => taps.tell(message);
/**
 * Doesn't look at isEnabled. It settles with the receiver, so a rejection reaches the test.
 */
export const deliverInBackground = async (message: PushMessage): Promise<void> => receiveInBackground?.(message);
