import { Kind, type Static, type TSchema, type TUnsafe, Type, TypeRegistry } from '@sinclair/typebox';
import { Errors } from '@sinclair/typebox/errors';
import { isObject } from '@/foundation/deepMerge';
import { applog } from '@/foundation/log/applog';

/*
 * Formats of the publisher's documents. Each is written down once; its type, its published JSON schema and the
 * check in the log come from there:
 *
 *   export const badge = format(
 *     '/SchemaBadge',
 *     closed({ name: Type.String(), color: colorDef, position: oneOf('top', 'bottom') }, ['name']),
 *   );
 *   export type Badge = Static<typeof badge>; // { name?: string; color?: ColorDef; position?: 'top' | 'bottom' }
 *
 * Only a type that another file needs is exported; most screens take theirs out of the cell's or the document's type.
 * The last list names the required keys. They are optional in the type all the same: no document is ever refused, so
 * a reader has to live without them. Keys that the app reads belong in the format, even rarely used ones.
 * Formats use one another by value; `reference` is only for those that contain themselves. What several objects
 * share is a plain record of keys (`...textStyleKeys`).
 *
 * A document has `getSchema` = `describe(root, [sub-formats])` and its own `validate…`, which calls `validateSchema`.
 * Screens import types only (`import type`), so the descriptions stay out of the first script; loaders fetch the
 * check when they need it: `void import('@/config/formats/grid').then(({ validateGrid }) => …)`.
 *
 * Grid cells: a file for each block in `cells/`; `cellKeys.ts` gathers them, grid.ts builds pages from the type in `cell.ts`.
 */

const log = applog.extend('schema');

type Keys = Record<string, TSchema>;
type Shape<K extends Keys> = { [Name in keyof K]?: Static<K[Name]> };

/** Gives a format its identifier. */
export function format<T extends TSchema>(id: string, schema: T): T {
  return { ...schema, $id: id, id };
}

/** An object that admits only the keys listed. */
export function closed<K extends Keys>(keys: K, required: (keyof K & string)[] = []): TUnsafe<Shape<K>> {
  return Type.Unsafe<Shape<K>>({ ...objectOf(keys, required), additionalProperties: false });
}

/** An object that may hold further keys. */
export function open<K extends Keys>(keys: K, required: (keyof K & string)[] = []): TUnsafe<Shape<K>> {
  return Type.Unsafe<Shape<K>>(objectOf(keys, required));
}

function objectOf(properties: Keys, required: string[]) {
  return { [Kind]: 'Object', type: 'object', properties, ...(required.length > 0 && { required }) };
}

/** An object whose keys are names of the publisher's choice. */
export function mapOf<T extends TSchema>(values: T): TUnsafe<{ [name: string]: Static<T> | undefined }> {
  return Type.Unsafe({ [Kind]: 'Object', type: 'object', properties: {}, additionalProperties: values });
}

/** One of several fixed texts or numbers. */
export function oneOf<const V extends string | number>(...values: V[]): TUnsafe<V> {
  return Type.Unsafe<V>({ [Kind]: 'Choice', enum: values });
}
TypeRegistry.Set<{ enum: unknown[] }>('Choice', (schema, value) => schema.enum.includes(value));

/** A format that contains itself, by its identifier; `T` is its type, written by hand. */
export function reference<T>(id: string): TUnsafe<T> {
  return Type.Unsafe<T>(Type.Ref(id));
}

export type FormatDescription = { schema: TSchema; subschemas: { name: string; data: TSchema }[] };

/** The root description with its sub-descriptions; wherever one of these is used, `$ref` names it. */
export function describe(root: TSchema, subformats: TSchema[]): FormatDescription {
  const names = new Set(subformats.map(({ $id }) => $id));
  const nested = (schema: TSchema): TSchema => (names.has(schema.$id) ? Type.Ref(`${schema.$id}`) : outline(schema));
  const outline = (schema: TSchema): TSchema => ({
    ...schema,
    ...(schema.properties && { properties: mapValues(schema.properties, nested) }),
    ...(schema.items && { items: nested(schema.items) }),
    ...(schema.anyOf && { anyOf: schema.anyOf.map(nested) }),
    ...(schema.allOf && { allOf: schema.allOf.map(nested) }),
    ...(typeof schema.additionalProperties === 'object' && {
      additionalProperties: nested(schema.additionalProperties),
    }),
  });
  return {
    schema: outline(root),
    subschemas: subformats.map((data) => ({ name: `${data.$id}`, data: outline(data) })),
  };
}

function mapValues(keys: Keys, change: (schema: TSchema) => TSchema): Keys {
  return Object.fromEntries(Object.entries(keys).map(([name, schema]) => [name, change(schema)]));
}

const MAX_WARNINGS = 20;
const SLICE_MS = 8;

/**
 * Tells the publisher in the log where a document leaves its format. Every document passes, and a big one is checked
 * in slices, so that the app stays responsive.
 */
export function validateSchema(data: unknown, label: string, { schema, subschemas }: FormatDescription): void {
  const references = new Map(subschemas.map((entry) => [entry.name, entry.data]));
  const steps = check(schema, data, '', references);
  let warnings = 0;
  const run = () => {
    const end = Date.now() + SLICE_MS;
    for (let step = steps.next(); !step.done; step = steps.next()) {
      if (step.value) {
        if (++warnings > MAX_WARNINGS) return log.warn(`${label}: more keys differ from the format`);
        log.warn(`${label}: ${step.value.path || 'document'}: ${step.value.message}`);
      }
      if (Date.now() > end) return void setTimeout(run);
    }
  };
  run();
}

type Departure = { path: string; message: string };
/** What differs, and `undefined` wherever the check may pause. */
type Steps = Generator<Departure | undefined, void>;
type References = Map<string, TSchema>;

function* check(schema: TSchema, value: unknown, path: string, references: References): Steps {
  const target = schema.$ref && references.get(schema.$ref);
  if (target) {
    yield* check(target, value, path, references);
  } else if (schema.anyOf) {
    yield* checkAlternatives(schema.anyOf, value, path, references);
  } else if (schema.allOf) {
    yield* checkParts(schema.allOf, value, path, references);
  } else if (schema.properties && isObject(value)) {
    yield* checkKeys(schema, value, path, references);
  } else if (schema.items && Array.isArray(value)) {
    for (const [index, item] of value.entries()) yield* check(schema.items, item, join(path, index), references);
  } else {
    const error = Errors(schema, [], value).First();
    if (error) yield { path, message: schema.enum ? `expected one of ${quoted(schema.enum)}` : lowered(error.message) };
  }
}

function* checkKeys(schema: TSchema, value: Record<string, unknown>, path: string, references: References): Steps {
  const mergedLater = MERGED_LATER.some((key) => key in value);
  for (const key of schema.required ?? []) {
    if (value[key] === undefined && !mergedLater) yield { path: join(path, key), message: MISSING };
  }
  for (const [key, inner] of Object.entries(value)) {
    if (inner === undefined) continue;
    const known = Object.hasOwn(schema.properties, key) ? schema.properties[key] : schema.additionalProperties;
    if (known) yield* check(known, inner, join(path, key), references);
    else if (known === false && !MERGED_LATER.includes(key)) yield { path: join(path, key), message: 'unknown key' };
  }
  yield;
}

/** Any object may name what is merged into it after the check, and that may bring what is missing here. */
const MERGED_LATER = ['@include', 'template', 'templates', 'aspects'];

/** Each part has a word only when those before it are content. */
function* checkParts(parts: TSchema[], value: unknown, path: string, references: References): Steps {
  for (const part of parts) {
    const departures = collect(part, value, path, references);
    if (departures.length > 0) return yield* departures;
  }
}

/** When no alternative fits, the one counts that the value was meant to be: right itself, with the fewest wrong values. */
function* checkAlternatives(alternatives: TSchema[], value: unknown, path: string, references: References): Steps {
  let closest: Departure[] | undefined;
  let fewest = Number.POSITIVE_INFINITY;
  for (const alternative of alternatives) {
    const departures = collect(alternative, value, path, references);
    if (departures.length === 0) return;
    const isMeant = departures.every((departure) => departure.path !== path);
    const wrong = departures.filter(({ message }) => message !== MISSING).length;
    if (isMeant && wrong < fewest) [closest, fewest] = [departures, wrong];
  }
  yield* closest ?? [{ path, message: 'expected another kind of value' }];
}

function collect(schema: TSchema, value: unknown, path: string, references: References): Departure[] {
  return [...check(schema, value, path, references)].filter((step) => step !== undefined);
}

const MISSING = 'missing';

const join = (path: string, key: string | number) => (path ? `${path}.${key}` : `${key}`);
const quoted = (values: unknown[]) => values.map((value) => `"${value}"`).join(', ');
const lowered = (message: string) => message.charAt(0).toLowerCase() + message.slice(1);
