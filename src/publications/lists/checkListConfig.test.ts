/*
 * Checks the messages of the three config checks, which return undefined for a valid block and
 * otherwise the text of one problem. The tables start from a valid block and take away or spoil
 * one attribute per case, so the expected message points to that attribute alone.
 */
import { checkFavourites, checkFilteredList, checkPublicationList } from './checkListConfig';

const elements = { from: 0, to: 3 };
const pubdaytitle = { font: 'serif', format: 'LL', textAlign: 'left' } as const;
const publicationtitle = { format: 'LL', textAlign: 'left', margin: 0 } as const;
const filtered = { scrolldirection: 'vertical', editionCount: 2, element: { height: 1, pubdaytitle } } as const;
/**
 * The height of 0.1 here and of 1 above are the ends of the allowed range and both pass; the cases
 * with 0.09 and 1.01 lie just outside.
 */
const list = { scrolldirection: 'vertical', elements, element: { height: 0.1, publicationtitle } } as const;
const height = (value: number) => `Wrong value of 'element.height' of ${value}, should be between 0.1 and 1.0.`;
const direction = (value: string) =>
  `Wrong value '${value}' for attribute scrolldirection, should be 'horizontal' or 'vertical'.`;

// Even a block that is undefined gives a message and doesn't throw. toBe compares exactly, so the
// space at the end of the editionCount message counts.
it.each<[string, object | undefined, string | undefined]>([
  ['nothing wrong', filtered, undefined],
  ['no block', undefined, 'Missing attribute scrolldirection.'],
  ['a capital letter', { ...filtered, scrolldirection: 'Horizontal' }, direction('Horizontal')],
  ['no count', { ...filtered, editionCount: undefined }, 'Missing editionCount '],
  ['no element', { ...filtered, element: undefined }, "Missing 'element' information."],
  ['no height', { ...filtered, element: { pubdaytitle } }, "Missing 'element.height' information."],
  ['a low height', { ...filtered, element: { height: 0.09, pubdaytitle } }, height(0.09)],
  ['no title', { ...filtered, element: { height: 1 } }, "Missing 'element.pubdaytitle' information."],
])('finds in an archive: %s', (_name, block, problem) => {
  expect(checkFilteredList(block)).toBe(problem);
});

// The valid list starts at 0, so a 'from' of 0 doesn't count as missing. If only 'to' is gone, the
// message still names both.
it.each<[string, object, string | undefined]>([
  ['nothing wrong', list, undefined],
  [
    'no elements',
    { ...list, elements: { from: 0 } },
    "Missing elements info with attributes 'elements.from' and 'elements.to'.",
  ],
  ['a great height', { ...list, element: { height: 1.01, publicationtitle } }, height(1.01)],
  ['no title', { ...list, element: { height: 1 } }, "Missing 'element.publicationtitle' information."],
])('finds in a list of issues: %s', (_name, block, problem) => {
  expect(checkPublicationList(block)).toBe(problem);
});

it('lets favourites do without a height', () => {
  expect(checkFavourites({ elements, element: {} })).toBeUndefined();
  // For favourites 0 passes like a missing height, although it is below the range; 2 is still
  // refused.
  expect(checkFavourites({ elements, element: { height: 0 } })).toBeUndefined();
  expect(checkFavourites({ elements, element: { height: 2 } })).toBe(height(2));
});
