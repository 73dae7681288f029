/*
 * Checks by identity that equal parts of a document are taken from the earlier one.
 */
import { keepEqualParts } from './keepEqualParts';

const earlier = { a: { x: [1, { y: null }] }, list: [{ id: 1 }, { id: 2 }], gone: 1 };

it('gives an equal document back as the earlier one', async () => {
  expect(await keepEqualParts(structuredClone(earlier), earlier)).toBe(earlier);
});

// The cases are a list with an item put in, a missing member, and a renamed member that leaves the
// member count equal.
it.each([
  { a: { x: [1, { y: null }] }, list: [{ id: 1 }, { id: 3 }, { id: 2 }], gone: 1 },
  { a: { x: [1, { y: null }] }, list: [{ id: 1 }] },
  { a: { x: [1, { y: null }] }, list: [{ id: 1 }], other: 1 },
])('keeps only the equal parts of %j', async (document) => {
  const result = await keepEqualParts(document, earlier);
  expect(result).toEqual(document);
  expect(result.a).toBe(earlier.a);
  expect(result.list[0]).toBe(earlier.list[0]);
});
