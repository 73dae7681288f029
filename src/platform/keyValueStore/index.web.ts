import { createStore, del, get, getMany, set } from 'idb-keyval';
import type { KeyValueStore } from './types';

const store = createStore('tidegram-values', 'values');

export const keyValueStore: KeyValueStore = {
  get: async (key) => (await get<string>(key, store)) ?? null,
  getMany: async (keys) => (await getMany<string | undefined>(keys, store)).map((value) => value ?? null),
  set: (key, value) => set(key, value, store),
  remove: (key) => del(key, store),
};
