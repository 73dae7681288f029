/*
 * Pins down the arithmetic of an article list with plain numbers and no rendering: where ads go,
 * which look an article takes and how much room its teaser gets.
 */
import { chooseContentBox, getTeaserSize, placeAds } from './listLayout';

// Two ads cut 10 articles into three parts, so they fall at 3.33 and 6.67, rounded to 3 and 7; a
// single ad among 5 falls at 2.5, which rounds up to 3. In the last row -1 counts as no place,
// while 0 is a real one.
test.each([
  [10, [{}, {}], [3, 7]],
  [5, [{}], [3]],
  [8, [{}, {}, {}], [2, 4, 6]],
  [10, [{ position: 0 }, { position: -1 }], [0, 7]],
])('%d articles have ads before these: %j', (count, ads, expected) => expect(placeAds(ads, count)).toEqual(expected));

test('each article takes the first look that is meant for it', () => {
  const [first, others] = [{ indexFrom: 0, indexTo: 0 }, {}];
  const contentBox = { opacityRead: 0.5 };
  expect([0, 1].map((index) => chooseContentBox({ contentBox, contentBoxes: [first, others] }, index))).toEqual([
    first,
    others,
  ]);
  // With looks in the list `contentBox` is no fallback, so index 5, outside 0 to 0, gets nothing.
  // An empty list does fall back to it.
  expect(chooseContentBox({ contentBox, contentBoxes: [first] }, 5)).toBeUndefined();
  expect(chooseContentBox({ contentBox, contentBoxes: [] }, 5)).toBe(contentBox);
});

const boxes = { layout: { contentBoxes: [{ indexFrom: 0, indexTo: 0, verticalHeightMultiplier: 0.5 }, {}] } };
const shadow = { layout: { contentBox: { shadow: { offset: { width: 4, height: 6 } } } } };
// The list that stands still has two gaps of 10 between three teasers: (600 - 2 * 10) / 3.
test.each([
  ['as high as the list is wide', {}, 1, { width: 360, height: 360 }],
  ['by the factor of its look', boxes, 0, { width: 360, height: 180 }],
  ['without room for its shadow', shadow, 0, { width: 356, height: 354 }],
  ['its share of a list that stands still', { scrollable: false, space: 10 }, 0, { width: 360, height: 580 / 3 }],
  ['as high as a list that goes sideways', { direction: 'horizontal' }, 0, { width: 600, height: 600 }],
])('a teaser is %s', (_name, config, index, expected) => {
  expect(getTeaserSize({ width: 360, height: 600 }, config, 3, index)).toEqual(expected);
});
