/*
 * Refuses to start or to handle topics in browsers, but lets listeners be set without effect.
 */
import type { CleverPush } from './types';

function refuse(): never {
  throw new Error('CleverPush is for the Android app');
}

export const cleverPush: CleverPush = {
  start: refuse,
  setListener: () => {},
  listTopics: async () => refuse(),
  addTopic: refuse,
  removeTopic: refuse,
};
