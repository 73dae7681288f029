import { mergeDeep } from './deepMerge';

test.each([
  [{ a: 1 }, [{ a: 2, b: 3 }], { a: 1, b: 3 }],
  [{ a: { x: 1 } }, [{ a: { y: 2 } }], { a: { x: 1, y: 2 } }],
  [{ a: [1], b: null, c: 'text' }, [{ a: [2, 3], b: { x: 1 }, c: { x: 1 } }], { a: [1], b: null, c: 'text' }],
  [{}, [{ b: 1 }, { b: 2, c: { d: 1 } }, { c: { d: 2, e: 3 } }], { b: 1, c: { d: 1, e: 3 } }],
])('mergeDeep fills %j from %j', (target, sources, expected) => {
  const before = JSON.stringify([target, sources]);
  expect(mergeDeep(target, ...sources)).toEqual(expected);
  expect(JSON.stringify([target, sources])).toBe(before);
});

test('a document cannot reach into the objects of the app', () => {
  const source = JSON.parse('{"__proto__": {"bad": 1}, "constructor": {"prototype": {"bad": 1}}, "toString": "text"}');
  const merged = mergeDeep({}, source, { deeper: source });
  expect(merged).toEqual({ toString: 'text', deeper: { toString: 'text' } });
  expect('bad' in {}).toBe(false);
  expect('bad' in merged).toBe(false);
});
