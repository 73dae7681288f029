import { isObject } from '@/foundation/deepMerge';
import type { Members } from './recordText';

/**
 * Puts restored values into a slice. What has been changed in this run is newer and stays, but for what the app has
 * filled in `own`; of a collection both sides are kept.
 */
export function mergeRestored(
  own: Members,
  current: Members,
  restored: Members,
  collections: readonly string[] = [],
): Members {
  const result = { ...restored };
  for (const [field, value] of Object.entries(current)) {
    if (Object.is(value, own[field]) && field in restored) continue;
    result[field] = collections.includes(field) ? joinCollections(value, restored[field], own[field]) : value;
  }
  return result;
}

function joinCollections(newer: unknown, older: unknown, own: unknown): unknown {
  if (Array.isArray(newer) && Array.isArray(older)) {
    const known = new Set(newer.map(identify));
    return [...newer, ...older.filter((item) => !known.has(identify(item)))];
  }
  return isObject(newer) && isObject(older) ? joinMaps(newer, older, isObject(own) ? own : {}) : newer;
}

function joinMaps(newer: Members, older: Members, own: Members): Members {
  const result = { ...older };
  for (const [name, value] of Object.entries(newer)) {
    const earlier = older[name];
    if (Object.is(value, own[name]) && earlier !== undefined) continue;
    result[name] = isObject(value) && isObject(earlier) ? { ...earlier, ...value } : value;
  }
  return result;
}

const identify = (item: unknown): unknown => (isObject(item) ? (item.uuid ?? item) : item);
