/** One text for each key, kept over restarts; keys are independent of one another. */
export type KeyValueStore = {
  get(key: string): Promise<string | null>;
  /** Many at once is cheaper than one by one. */
  getMany(keys: string[]): Promise<(string | null)[]>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
};
