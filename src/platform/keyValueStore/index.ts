import storage from 'expo-sqlite/kv-store';
import type { KeyValueStore } from './types';

// Not the common async storage: on Android it can't read texts above 2 MB back, and a configuration may be that long.
export const keyValueStore: KeyValueStore = {
  get: (key) => storage.getItemAsync(key),
  async getMany(keys) {
    const found = new Map(await storage.multiGet(keys));
    return keys.map((key) => found.get(key) ?? null);
  },
  set: (key, value) => storage.setItemAsync(key, value),
  remove: async (key) => void (await storage.removeItemAsync(key)),
};
