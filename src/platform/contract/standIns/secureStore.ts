/**
 * Keeps secrets in memory; each function passes the name through `keyOf` first, so one with a
 * space or a slash rejects, as does an empty one.
 */
const secrets = new Map<string, string>();

/** Other names are refused. */
function keyOf(name: string): string {
  if (!/^[\w.-]+$/.test(name)) throw new Error('Invalid key provided to SecureStore.');
  return name;
}

export const getItemAsync = async (name: string) => secrets.get(keyOf(name)) ?? null;
export const setItemAsync = async (name: string, value: string) => void secrets.set(keyOf(name), value);
export const deleteItemAsync = async (name: string) => void secrets.delete(keyOf(name));
