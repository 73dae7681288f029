import { addEventListener, getInitialURL } from 'expo-linking';
import type { Links } from './types';

export const links: Links = {
  initial: getInitialURL,
  onLink(listener) {
    const subscription = addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  handOver: async () => false,
};
