import { isObject } from './deepMerge';

/** Compares JSON-like values by content. A member that is undefined counts as absent. */
export function deepEqual(left: unknown, right: unknown): boolean {
  if (Object.is(left, right)) return true;
  if (Array.isArray(left)) {
    return (
      Array.isArray(right) && left.length === right.length && left.every((item, index) => deepEqual(item, right[index]))
    );
  }
  return (
    isObject(left) &&
    isObject(right) &&
    Object.keys(left).every((name) => deepEqual(left[name], right[name])) &&
    Object.keys(right).every((name) => name in left || right[name] === undefined)
  );
}
