/*
 * Passes calls on to the CleverPush client, and those about topics to a native module of their
 * own. Starting and topics first check that the client's native side is there.
 */
import client from 'cleverpush-react-native';
import { NativeModules } from 'react-native';
import type { CleverPush, CleverPushTopic } from './types';

/** Without its native side the client does nothing, and says so to nobody. */
function checked(): typeof client {
  if (!NativeModules.CleverPush) throw new Error('This build has no CleverPush');
  return client;
}

/** The module of native/cleverPush. */
function topics(): { list(): Promise<CleverPushTopic[]>; choose(id: string, isChosen: boolean): void } {
  checked();
  return NativeModules.CleverPushTopics;
}

const ignore = () => {};

export const cleverPush: CleverPush = {
  start({ id, language, country }) {
    const started = checked();
    started.init(id);
    started.setSubscriptionLanguage(language);
    started.setSubscriptionCountry(country);
    started.subscribe();
  },
  setListener(event, listener) {
    client.removeEventListener(event, ignore);
    if (listener) client.addEventListener(event, listener);
  },
  // `async` turns a throw of the check into a rejection, whereas `addTopic` and `removeTopic`
  // throw at once.
  listTopics: async () => topics().list(),
  addTopic: (id) => topics().choose(id, true),
  removeTopic: (id) => topics().choose(id, false),
};
