/*
 * Keeps secrets in IndexedDB, encrypted with one key that lies in the same store. The prefix
 * "secret:" keeps their names apart from the key's own entry. Writing creates the key when there
 * is none yet; reading doesn't.
 */
import { createStore, del, get, getMany, set } from 'idb-keyval';
import type { SecureStorage } from './types';

type Secret = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const algorithm = 'AES-GCM';
const store = createStore('tidegram-secrets', 'secrets');
const KEY = '#key';

/** Made once for this browser. No script can read it, so a copy of the store alone is worth nothing. */
const encryptionKey = () =>
  navigator.locks.request('tidegram-secret-key', async () => {
    // Looked up inside the lock, which spans tabs: otherwise two could each make a key, and what
    // was encrypted with the overwritten one would be lost.
    const known = await get<CryptoKey>(KEY, store);
    if (known) return known;
    const made = await crypto.subtle.generateKey({ name: algorithm, length: 256 }, false, ['encrypt', 'decrypt']);
    await set(KEY, made, store);
    return made;
  });

export const secureStorage: SecureStorage = {
  async get(name) {
    const [secret, key] = await getMany<unknown>([`secret:${name}`, KEY], store);
    if (!secret) return null;
    const { iv, data } = secret as Secret;
    const bytes = await crypto.subtle.decrypt({ name: algorithm, iv }, key as CryptoKey, data);
    return new TextDecoder().decode(bytes);
  },
  async set(name, value) {
    // AES-GCM needs a new IV for each encryption with the same key. It is stored with the data, as
    // decrypting needs it again.
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const bytes = new TextEncoder().encode(value);
    const data = await crypto.subtle.encrypt({ name: algorithm, iv }, await encryptionKey(), bytes);
    await set(`secret:${name}`, { iv, data }, store);
  },
  remove: (name) => del(`secret:${name}`, store),
};
