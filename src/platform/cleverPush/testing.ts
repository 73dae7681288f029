/*
 * Keeps channels, chosen topics and listeners in memory, where tests can look at them through
 * `cleverPushState`.
 */
import type { CleverPush, CleverPushEvent, CleverPushTopic } from './types';

const offered: CleverPushTopic[] = [
  { id: 'a1', name: 'Eilmeldungen' },
  { id: 'b2', name: 'Neue Ausgabe' },
];
const chosen = new Set<string>();
const listeners = new Map<CleverPushEvent, (notification: unknown) => void>();
const channels: string[] = [];

export const cleverPush: CleverPush = {
  start: ({ id }) => void channels.push(id),
  setListener(event, listener) {
    if (listener) listeners.set(event, listener);
    else listeners.delete(event);
  },
  listTopics: async () => offered,
  addTopic: (id) => void chosen.add(id),
  removeTopic: (id) => void chosen.delete(id),
};

/**
 * Gives copies, so later calls don't change a result that a test holds. Of the listeners it tells
 * only the events.
 */
export const cleverPushState = () => ({
  channels: [...channels],
  topics: [...chosen],
  listeners: [...listeners.keys()],
});
