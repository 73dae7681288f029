import { isObject, isSafeMember, mergeDeep } from '@/foundation/deepMerge';
import { applog } from '@/foundation/log/applog';
import { inTurns, type Steps } from '@/foundation/nextTurn';
import type { IncludeEntry, JsonRecord } from '@/foundation/records/document';

const logger = applog.extend('includes');

type Report = (problem: string) => void;

const hasIncludes = (object: JsonRecord) => Array.isArray(object['@include']);

/**
 * The document with the named values in place of every "@include"; parts without one stay the same objects. The order
 * of members decides: included values replace what stands before "@include", and what stands after it wins over them.
 */
export function replaceIncludes<Node>(node: Node, entries: IncludeEntry[] | undefined, report?: Report): Node {
  if (!node || !entries?.length) return node;
  return resolveIncludes(node, entries, () => false, report).next().value as Node;
}

/** The same for a big document, without holding up the interface. */
export async function replaceIncludesInTurns<Node>(node: Node, entries: IncludeEntry[] | undefined): Promise<Node> {
  if (!node || !entries?.length) return node;
  return inTurns((isTurnOver) => resolveIncludes(node, entries, isTurnOver)) as Promise<Node>;
}

function resolveIncludes(
  document: unknown,
  entries: IncludeEntry[],
  isTurnOver: () => boolean,
  report?: Report,
): Steps<unknown> {
  const entryByName = new Map(entries.map((entry) => [entry.name, entry]));
  const resolvedValues = new Map<string, JsonRecord>();

  function complain(problem: string): void {
    report?.(problem);
    logger.error(problem);
  }

  function* valuesOf(name: string, values: JsonRecord, open: string[]): Steps<JsonRecord> {
    const known = resolvedValues.get(name);
    if (known) return known;
    const resolved = yield* resolveObject(values, [...open, name]);
    // Within another entry, one that leads back to it is cut short.
    if (open.length === 0) resolvedValues.set(name, resolved);
    return resolved;
  }

  function* include(target: JsonRecord, name: string, open: string[]): Steps<JsonRecord> {
    const entry = entryByName.get(name);
    if (!entry) complain(`include ${name} not found!`);
    else if (open.includes(name)) complain(`include ${name} includes itself!`);
    else if (isObject(entry.values)) {
      // What the values include themselves goes over the target too.
      return hasIncludes(entry.values)
        ? yield* resolveObject({ ...target, ...entry.values }, [...open, name])
        : { ...target, ...(yield* valuesOf(name, entry.values, open)) };
    }
    return target;
  }

  function* resolveObject(object: JsonRecord, open: string[]): Steps<JsonRecord> {
    if (isTurnOver()) yield;
    let result: JsonRecord = {};
    let isChanged = false;
    for (const name of Object.keys(object)) {
      const value = object[name];
      if (!isSafeMember(name)) {
        isChanged = true;
      } else if (name === '@include' && Array.isArray(value)) {
        for (const entryName of value) result = yield* include(result, String(entryName), open);
        isChanged = true;
      } else {
        const included = Object.hasOwn(result, name) ? result[name] : undefined;
        const own = isObject(value) && isObject(included) ? mergeDeep(value, included) : value;
        result[name] = typeof own === 'object' ? yield* resolve(own, open) : own;
        isChanged ||= result[name] !== value;
      }
    }
    return isChanged ? result : object;
  }

  function* resolve(value: unknown, open: string[]): Steps<unknown> {
    if (!Array.isArray(value)) return isObject(value) ? yield* resolveObject(value, open) : value;
    const items: unknown[] = [];
    for (const item of value) items.push(typeof item === 'object' ? yield* resolve(item, open) : item);
    return items.some((item, index) => item !== value[index]) ? items : value;
  }

  return resolve(document, []);
}
