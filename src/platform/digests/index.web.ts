import { shaDigests } from './shaDigests';
import type { Digests } from './types';

export const digests: Digests = {
  ...shaDigests,
  // Browsers have no MD5. The library is big, so it waits until somebody asks.
  async md5(text) {
    const { default: forge } = await import('node-forge');
    return forge.md.md5.create().update(text, 'utf8').digest().toHex();
  },
};
