import { isObject, mergeDeep, safeEntries } from '@/foundation/deepMerge';
import { applog } from '@/foundation/log/applog';
import type { IncludeEntry, JsonRecord } from '@/foundation/records/document';

const logger = applog.extend('includes');

type Report = (problem: string) => void;

/**
 * A copy of a document in which the named values stand in place of every "@include". The order of members decides:
 * included values replace what stands before "@include", and what stands after it wins over them.
 */
export function replaceIncludes<Node>(node: Node, entries: IncludeEntry[] | undefined, report?: Report): Node {
  if (!node || !entries?.length) return node;
  const entryByName = new Map(entries.map((entry) => [entry.name, entry]));

  function complain(problem: string): void {
    report?.(problem);
    logger.error(problem);
  }

  function include(target: JsonRecord, name: string, open: string[]): JsonRecord {
    const entry = entryByName.get(name);
    if (!entry) complain(`include ${name} not found!`);
    else if (open.includes(name)) complain(`include ${name} includes itself!`);
    else if (entry.values) return resolveObject({ ...target, ...entry.values }, [...open, name]);
    return target;
  }

  function resolveObject(object: JsonRecord, open: string[]): JsonRecord {
    let result: JsonRecord = {};
    for (const [name, value] of safeEntries(object)) {
      if (name === '@include' && Array.isArray(value)) {
        for (const entryName of value) result = include(result, String(entryName), open);
        continue;
      }
      const included = Object.hasOwn(result, name) ? result[name] : undefined;
      result[name] = resolve(isObject(value) && isObject(included) ? mergeDeep(value, included) : value, open);
    }
    return result;
  }

  function resolve(value: unknown, open: string[]): unknown {
    if (Array.isArray(value)) return value.map((item) => resolve(item, open));
    return isObject(value) ? resolveObject(value, open) : value;
  }

  return resolve(node, []) as Node;
}
