import { createStore, del, getMany, promisifyRequest } from 'idb-keyval';
import type { KeyValueStore } from './types';

const store = createStore('tidegram-values', 'values');

const readMany = async (keys: string[]) =>
  (await getMany<string | undefined>(keys, store)).map((value) => value ?? null);

let asked: { keys: string[]; texts: Promise<(string | null)[]> } | undefined;

/** What is asked for at the same moment is read in one go: a start reads a dozen texts. */
async function get(key: string): Promise<string | null> {
  if (!asked) {
    const keys: string[] = [];
    const texts = Promise.resolve().then(() => {
      asked = undefined;
      return readMany(keys);
    });
    asked = { keys, texts };
  }
  const { keys, texts } = asked;
  const index = keys.push(key) - 1;
  return (await texts)[index] ?? null;
}

/** Without the commit, the browser would take back what it is given while the page closes. */
const set = (key: string, value: string) =>
  store('readwrite', (values) => {
    values.put(value, key);
    values.transaction.commit();
    return promisifyRequest(values.transaction);
  });

export const keyValueStore: KeyValueStore = {
  get,
  getMany: readMany,
  set,
  remove: (key) => del(key, store),
};
