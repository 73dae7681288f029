import type { Opener } from './types';

/** Web pages get a tab; what another program takes, such as a telephone number, leaves the page as it is. */
const targetOf = (address: string) => (/^https?:/i.test(address) ? '_blank' : '_self');

export const opener: Opener = {
  canOpen: async () => true,
  async open(address) {
    if (!address || !window.open(address, targetOf(address))) throw new Error('the browser has blocked it');
  },
  async openAppSettings() {
    throw new Error('a browser has no settings for the app');
  },
};
