/*
 * Adds MD5 to the shared SHA digests, also computed by expo-crypto in hexadecimal.
 */
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { shaDigests } from './shaDigests';
import type { Digests } from './types';

export const digests: Digests = {
  ...shaDigests,
  md5: (text) => digestStringAsync(CryptoDigestAlgorithm.MD5, text),
};
