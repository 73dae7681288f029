import { replaceIncludes, replaceIncludesInTurns } from './includes';

/**
 * Of two entries with the same name the later one counts, so 'old' must not turn up in a result.
 */
const entries = [
  { name: 'A', values: { x: 'old' } },
  { name: 'A', values: { x: 2, y: 3, s: { c: 2, d: 3 } } },
  { name: 'nested', values: { '@include': ['A'], y: 4 } },
  { name: 'empty' },
  { name: 'loop', values: { l: 1, inner: { '@include': ['loop'] } } },
];

test.each([
  ['what stands after it wins', { '@include': ['A'], x: 1, s: { c: 1 } }, { x: 1, y: 3, s: { c: 1, d: 3 } }],
  ['what stands before it loses', { x: 1, '@include': ['A'] }, { x: 2, y: 3, s: { c: 2, d: 3 } }],
  ['entries include others', [{ '@include': ['nested', 'empty'] }], [{ x: 2, y: 4, s: { c: 2, d: 3 } }]],
  ['a text is an ordinary member', { '@include': 'A' }, { '@include': 'A' }],
])('%s', (_name, document, expected) => {
  const report = jest.fn();
  expect(replaceIncludes<unknown>(document, entries, report)).toEqual(expected);
  expect(report).not.toHaveBeenCalled();
});

// A problem doesn't stop the replacement: the faulty include is dropped and its siblings stay.
// 'loop' is expanded once and cut short inside `inner`.
test.each([
  [{ '@include': ['B'], x: 1 }, { x: 1 }, 'include B not found!'],
  [{ '@include': ['loop'] }, { l: 1, inner: {} }, 'include loop includes itself!'],
])('the problem of %j is reported', (document, expected, problem) => {
  const report = jest.fn();
  expect(replaceIncludes<unknown>(document, entries, report)).toEqual(expected);
  expect(report.mock.calls).toEqual([[problem]]);
});

test('without entries the document stays the same object', () => {
  const document = { '@include': ['A'] };
  expect(replaceIncludes(document, [])).toBe(document);
});

test('a big document gives way to others and comes out the same', async () => {
  const plain = { text: 'x' };
  const document = Array.from({ length: 30_000 }, (_, x) => ({ x, plain, style: { '@include': ['nested'], y: x } }));
  // The timer can only fire while the replacement has given way, so its count shows that there
  // were pauses.
  let turns = 0;
  const timer = setInterval(() => turns++);
  const resolved = await replaceIncludesInTurns(document, entries);
  clearInterval(timer);
  expect(turns).toBeGreaterThan(1);
  expect(resolved).toEqual(replaceIncludes(document, entries));
  expect(resolved[7]).toEqual({ x: 7, plain, style: { x: 2, y: 7, s: { c: 2, d: 3 } } });
  // A part without includes is passed on as the same object, not copied.
  expect(resolved[7]?.plain).toBe(plain);
});
