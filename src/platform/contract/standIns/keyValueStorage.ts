/**
 * Keeps strings in memory while the module lives; a missing key reads as null, an empty string
 * stays.
 */
const values = new Map<string, string>();

export default {
  getItemAsync: async (key: string) => values.get(key) ?? null,
  multiGet: async (keys: string[]) => keys.map((key) => [key, values.get(key) ?? null]),
  setItemAsync: async (key: string, value: string) => void values.set(key, value),
  removeItemAsync: async (key: string) => values.delete(key),
};
