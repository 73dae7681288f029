/*
 * Keeps secrets unencrypted in a map for tests, and answers null for a missing name.
 */
import type { SecureStorage } from './types';

const secrets = new Map<string, string>();

export const secureStorage: SecureStorage = {
  get: async (name) => secrets.get(name) ?? null,
  set: async (name, value) => {
    secrets.set(name, value);
  },
  remove: async (name) => {
    secrets.delete(name);
  },
};
