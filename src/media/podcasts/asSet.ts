const sets = new WeakMap<readonly string[], ReadonlySet<string>>();
const nothing: ReadonlySet<string> = new Set();

/** The members of a list of the store, made once for each list: rows ask on every change of the store. */
export function asSet(list: readonly string[] | undefined): ReadonlySet<string> {
  if (!list) return nothing;
  let set = sets.get(list);
  if (!set) {
    set = new Set(list);
    sets.set(list, set);
  }
  return set;
}
