import { isObject } from '@/foundation/deepMerge';
import type { Members } from './recordText';

/**
 * Puts restored values into a slice. What this run has changed already is newer and stays; of a collection both sides
 * are kept.
 */
export function mergeRestored(
  initial: Members,
  current: Members,
  restored: Members,
  collections: readonly string[] = [],
): Members {
  const result = { ...restored };
  for (const [field, value] of Object.entries(current)) {
    if (Object.is(value, initial[field])) continue;
    result[field] = collections.includes(field) ? joinCollections(value, restored[field]) : value;
  }
  return result;
}

function joinCollections(newer: unknown, older: unknown): unknown {
  if (Array.isArray(newer) && Array.isArray(older)) {
    const known = new Set(newer.map(identify));
    return [...newer, ...older.filter((item) => !known.has(identify(item)))];
  }
  return isObject(newer) && isObject(older) ? { ...older, ...newer } : newer;
}

const identify = (item: unknown): unknown => (isObject(item) ? (item.uuid ?? item) : item);
