/*
 * Has expo-crypto hash the text; without an encoding option the answer is hexadecimal, so only the
 * Base64 variant passes one.
 */
import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync } from 'expo-crypto';
import type { Digests } from './types';

export const shaDigests: Omit<Digests, 'md5'> = {
  sha1: (text) => digestStringAsync(CryptoDigestAlgorithm.SHA1, text),
  sha256: (text) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text),
  sha256Base64: (text) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text, { encoding: CryptoEncoding.BASE64 }),
};
