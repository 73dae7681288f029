/*
 * Does random bytes, identifiers and digests with Node's crypto; the constants hold the very names
 * that `createHash` and `digest` take, so a caller's choice passes straight through.
 */
import { createHash, randomBytes, randomUUID } from 'node:crypto';

export { randomUUID };
export const getRandomBytes = (count: number) => new Uint8Array(randomBytes(count));
export const CryptoDigestAlgorithm = { SHA1: 'sha1', SHA256: 'sha256', MD5: 'md5' } as const;
export const CryptoEncoding = { HEX: 'hex', BASE64: 'base64' } as const;

export const digestStringAsync = async (
  algorithm: string,
  text: string,
  { encoding = 'hex' }: { encoding?: 'hex' | 'base64' } = {},
) => createHash(algorithm).update(text, 'utf8').digest(encoding);
