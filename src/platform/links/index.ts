import { addEventListener, getInitialURL } from 'expo-linking';
import { keyValueStore } from '../keyValueStore';
import { RELOADED } from '../reloadApp/reloaded';
import type { Links } from './types';

export const links: Links = {
  async initial() {
    // After a reload Android still names the link that had opened the app before.
    const wasReloaded = (await keyValueStore.get(RELOADED)) !== null;
    if (!wasReloaded) return getInitialURL();
    await keyValueStore.remove(RELOADED);
    return null;
  },
  onLink(listener) {
    const subscription = addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  handOver: async () => false,
};
