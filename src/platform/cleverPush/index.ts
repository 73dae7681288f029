import client from 'cleverpush-react-native';
import { NativeModules } from 'react-native';
import type { CleverPush } from './types';

/** Without its native side the client does nothing, and says so to nobody. */
function checked(): typeof client {
  if (!NativeModules.CleverPush) throw new Error('This build has no CleverPush');
  return client;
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
  // The client for React Native knows a channel's topics as tags.
  listTopics: async () => {
    const started = checked();
    return new Promise((resolve) => started.getAvailableTags(resolve));
  },
  addTopic: (id) => checked().addSubscriptionTag(id),
  removeTopic: (id) => checked().removeSubscriptionTag(id),
};
