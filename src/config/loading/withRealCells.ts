import { isObject } from '@/foundation/deepMerge';

/** Lists of records, at whatever depth they stand in a grid definition. */
const recordLists = new Set(['grids', 'pages', 'cells']);

/**
 * A grid definition without the gaps that a publisher has left in its lists, such as a `null` among the cells: the
 * screen is there with the others.
 */
export function withRealCells<Node>(node: Node): Node;
export function withRealCells(node: unknown): unknown {
  if (Array.isArray(node)) return node.filter((item) => item !== null).map((item) => withRealCells(item));
  if (!isObject(node)) return node;
  const members: [string, unknown][] = [];
  for (const [name, value] of Object.entries(node)) {
    if (!recordLists.has(name)) members.push([name, withRealCells(value)]);
    else if (Array.isArray(value)) members.push([name, withRealCells(value.filter(isObject))]);
  }
  return Object.fromEntries(members);
}
