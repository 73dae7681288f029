/*
 * Keeps the texts in memory, so they last as long as the module; a missing key gives null.
 */
import type { KeyValueStore } from './types';

const values = new Map<string, string>();

export const keyValueStore: KeyValueStore = {
  get: async (key) => values.get(key) ?? null,
  getMany: async (keys) => keys.map((key) => values.get(key) ?? null),
  set: async (key, value) => {
    values.set(key, value);
  },
  remove: async (key) => {
    values.delete(key);
  },
};
