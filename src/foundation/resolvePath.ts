/**
 * The value at a dotted path. The default stands in for a missing value on the way, not for a missing last member:
 * `{ a: {} }` has no "a.b", `{ a: null }` gives the default.
 */
export function resolvePath(object: unknown, path: string | undefined, defaultValue?: unknown): unknown {
  if (path === undefined) return undefined;
  let current = object;
  for (const name of path.split('.')) {
    if (!current) return defaultValue;
    const container = Object(current) as Record<string, unknown>;
    current = Object.hasOwn(container, name) ? container[name] : undefined;
  }
  return current;
}
