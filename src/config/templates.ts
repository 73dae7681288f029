import { isObject, mergeDeep, safeEntries } from '@/foundation/deepMerge';
import { applog } from '@/foundation/log/applog';
import type { JsonRecord } from '@/foundation/records/document';

type NamedValues = { name: string; values?: JsonRecord };

/** A named set of values that cells pull in, with variants that a page switches on. */
export type GridTemplate = NamedValues & { aspects?: NamedValues[] };

const logger = applog.extend('templates');

/** Far beyond any real nesting: only templates that lead back to themselves get there. */
const MOST_LEVELS = 100;

function problem(message: string): Error {
  logger.error(message);
  return new Error(message);
}

function templateValues(template: GridTemplate, activeAspects: string[]): JsonRecord {
  const aspect = activeAspects
    .map((name) => template.aspects?.find((candidate) => candidate.name === name))
    .findLast((found) => found !== undefined);
  return mergeDeep(aspect?.values ?? {}, template.values);
}

function expand(cell: JsonRecord, templates: GridTemplate[] | undefined, aspects: string[], level: number): JsonRecord {
  function merge(target: JsonRecord, name: unknown, depth: number): JsonRecord {
    const template = templates?.find((candidate) => candidate.name === name);
    if (!template) throw problem(`Template ${name} not found in LayoutConfig!`);
    if (depth > MOST_LEVELS) throw problem(`Template ${name} leads back to itself!`);
    const values = templateValues(template, aspects);
    const { template: _one, templates: _many, ...merged } = mergeDeep(target, values);
    return mergeNamed(
      merged,
      [values.template, ...(Array.isArray(values.templates) ? values.templates : [])],
      depth + 1,
    );
  }
  const mergeNamed = (target: JsonRecord, names: unknown[], depth: number) =>
    names.filter(Boolean).reduce<JsonRecord>((merged, name) => merge(merged, name, depth), target);

  const named = cell.template ? [cell.template] : Array.isArray(cell.templates) ? cell.templates : [];
  const completed = templates ? mergeNamed(cell, named, level) : cell;
  const expandMember = (value: unknown) => (isObject(value) ? expand(value, templates, aspects, level + 1) : value);
  return Object.fromEntries(
    safeEntries(completed).map(([name, value]) => [
      name,
      Array.isArray(value) && name !== 'templates' ? value.map(expandMember) : expandMember(value),
    ]),
  );
}

/**
 * A copy of a cell or page bar with its templates merged in, inner cells included. Throws for a template that isn't
 * there.
 */
export const expandCellConfig = <Cell extends JsonRecord>(
  cell: Cell,
  templates: GridTemplate[] | undefined,
  activeAspects: string[] = [],
): Cell => expand(cell, templates, activeAspects, 0) as Cell;

/** The values win at every level. */
function applyValues(target: JsonRecord, values: JsonRecord): void {
  for (const [name, value] of safeEntries(values)) {
    if (!isObject(value)) {
      target[name] = value;
      continue;
    }
    const own = Object.hasOwn(target, name) ? target[name] : undefined;
    const member = isObject(own) ? own : {};
    target[name] = member;
    applyValues(member, value);
  }
}

function applyAspect(node: unknown, aspectName: string): void {
  if (Array.isArray(node)) {
    for (const item of node) applyAspect(item, aspectName);
  } else if (isObject(node)) {
    if (Array.isArray(node.aspects)) {
      const aspect = node.aspects.find((candidate) => isObject(candidate) && candidate.name === aspectName);
      delete node.aspects;
      if (isObject(aspect?.values)) applyValues(node, aspect.values);
    }
    for (const [, member] of safeEntries(node)) applyAspect(member, aspectName);
  }
}

/** A copy of the document in which one aspect is applied throughout; what the aspect says wins. */
export function modifyJsonByAspect<Document>(document: Document, aspectName: string): Document {
  const copy: Document = JSON.parse(JSON.stringify(document));
  applyAspect(copy, aspectName);
  return copy;
}
