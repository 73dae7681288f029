/*
 * Computes the digests with Node's crypto through one helper, which hashes the text as UTF-8 and
 * answers in hexadecimal unless told otherwise.
 */
import { createHash } from 'node:crypto';
import type { Digests } from './types';

const digest = async (algorithm: string, text: string, encoding: 'hex' | 'base64' = 'hex') =>
  createHash(algorithm).update(text, 'utf8').digest(encoding);

export const digests: Digests = {
  sha1: (text) => digest('sha1', text),
  sha256: (text) => digest('sha256', text),
  md5: (text) => digest('md5', text),
  sha256Base64: (text) => digest('sha256', text, 'base64'),
};
