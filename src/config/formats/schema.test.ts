/*
 * Tests the descriptions built by `describe` and the lines that `validateSchema` logs, on a menu
 * format that contains itself. The logger is replaced by a mock, and `warnings` turns one check
 * into the list of its lines. Jest has a global `describe`, hence the other name for the imported
 * one.
 */
import { Type } from '@sinclair/typebox';
import { applog } from '@/foundation/log/applog';
import { closed, describe as describeFormat, format, mapOf, oneOf, open, reference, validateSchema } from './schema';
import { border, colorDef, paddingMargin, size } from './shared';

// Jest lifts this call above the imports, so the logger is made inside the factory. `extend`
// returns the same object each time, which gives the schema module and this test one shared
// `warn`.
jest.mock('@/foundation/log/applog', () => {
  const logger = { warn: jest.fn() };
  return { applog: { ...logger, extend: () => logger } };
});
const warn = jest.mocked(applog.extend('').warn);

const menu = format(
  '/SchemaMenu',
  closed(
    {
      name: Type.String(),
      kind: oneOf('list', 'table'),
      color: colorDef,
      padding: paddingMargin,
      border,
      sizes: mapOf(size),
      target: Type.Union([Type.String(), open({ url: Type.String() }, ['url'])]),
      entries: Type.Array(reference('/SchemaMenu')),
    },
    ['name'],
  ),
);
/**
 * `menu` is in its own list so that its reference to itself can be resolved; `border` is left out
 * and therefore stays inline.
 */
const description = describeFormat(menu, [menu, colorDef]);

/**
 * Returns what the first slice logs, as later slices run from a timer. Clearing first keeps the
 * lines of earlier cases out.
 */
function warnings(data: unknown): string[] {
  warn.mockClear();
  validateSchema(data, 'menu', description);
  return warn.mock.calls.map(([line]) => `${line}`);
}

// For `target: {}` the text alternative fails at `target` itself, the object only at `target.url`,
// so the object counts as meant and its missing key is named.
test.each([
  ['a complete document', { name: 'a', kind: 'list', entries: [{ name: 'b', entries: [] }] }, []],
  ['a missing key', {}, ['menu: name: missing']],
  ['an unknown key', { name: 'a', nam: 'b' }, ['menu: nam: unknown key']],
  ['a text outside the list', { name: 'a', kind: 'x' }, ['menu: kind: expected one of "list", "table"']],
  [
    'a key deep inside',
    { name: 'a', entries: [{ name: 'b', entries: [{}] }] },
    ['menu: entries.0.entries.0.name: missing'],
  ],
  ['a key in one of several shapes', { name: 'a', padding: { all: 10 } }, ['menu: padding.all: unknown key']],
  ['a missing key in one of several shapes', { name: 'a', target: {} }, ['menu: target.url: missing']],
  ['a value under a free name', { name: 'a', sizes: { wide: { width: 1 } } }, ['menu: sizes.wide.height: missing']],
  ['a colour that is none', { name: 'a', color: '#f' }, ['menu: color: expected another kind of value']],
  ['corner radii of one side', { name: 'a', border: { top: { width: 1, leftRadius: 6 } } }, []],
  ['keys that an include may bring', { '@include': ['main'], entries: [{ '@include': [] }] }, []],
  ['a list', [], ['menu: document: expected object']],
  ['nothing', undefined, ['menu: document: expected object']],
])('%s', (_, data, expected) => {
  expect(warnings(data)).toEqual(expected);
});

test('many departures end in one line', () => {
  // Each of the 1000 entries lacks its name: 20 warnings, then the closing line that ends the
  // check.
  expect(warnings({ name: 'a', entries: Array(1000).fill({}) })).toHaveLength(21);
});

test('a description names its sub-formats and holds the others', () => {
  // The round trip through JSON drops TypeBox's symbol keys, so the plain published form is
  // compared.
  const { schema, subschemas } = JSON.parse(JSON.stringify(description));
  expect(subschemas.map(({ name }: { name: string }) => name)).toEqual(['/SchemaMenu', '/SchemaColorDef']);
  expect(schema).toMatchObject({ id: '/SchemaMenu', required: ['name'], additionalProperties: false });
  expect(schema.properties.color).toEqual({ $ref: '/SchemaColorDef' });
  expect(schema.properties.border).toMatchObject({
    id: '/SchemaBorder',
    properties: { color: { $ref: '/SchemaColorDef' } },
  });
});

test('a big document is checked in slices, to the end', () => {
  jest.useFakeTimers();
  let now = 0;
  // Each reading adds 3 ms. The first slice starts at 3 and may run to 11; the readings after its
  // steps are 6, 9 and 12, so it pauses after three entries.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => (now += 3));
  // Empty because the faulty entry, at index 50, lies beyond the first slice.
  expect(warnings({ name: 'a', entries: [...Array(50).fill({ name: 'b' }), {}] })).toEqual([]);
  jest.runAllTimers();
  expect(warn.mock.calls).toEqual([['menu: entries.50.name: missing']]);
  clock.mockRestore();
  jest.useRealTimers();
});
