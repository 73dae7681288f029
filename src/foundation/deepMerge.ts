import type { JsonRecord } from './records/document';

/** A value with members of its own: neither null nor a list. */
export const isObject = (value: unknown): value is JsonRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Names by which a document from outside could reach into every object of the app. */
export const isSafeMember = (name: string) => name !== '__proto__' && name !== 'constructor' && name !== 'prototype';

/** The members of a document that a merge may follow. */
export const safeEntries = (value: JsonRecord) => Object.entries(value).filter(([name]) => isSafeMember(name));

/**
 * A copy of the target, completed with what it lacks from the sources, the earlier ones first. Objects are completed to
 * any depth; lists, null and plain values of the target stay.
 */
export function mergeDeep<Target>(target: Target, ...sources: unknown[]): Target {
  if (!isObject(target)) return target;
  const merged: JsonRecord = { ...target };
  for (const source of sources) {
    if (!isObject(source)) continue;
    for (const [name, value] of safeEntries(source)) {
      const own = Object.hasOwn(merged, name) ? merged[name] : undefined;
      if (isObject(value)) merged[name] = mergeDeep(own === undefined ? {} : own, value);
      else if (own === undefined) merged[name] = value;
    }
  }
  return merged as Target;
}
