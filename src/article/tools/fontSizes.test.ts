/*
 * Checks the rounding of text sizes and both ways of stepping through the default percentages.
 */
import { findNearStep, findStep, listSizes, toFontSize } from './fontSizes';

test.each([
  [115, 16, 18],
  [150, 16, 24],
  [115, 20, 23],
  [110, 15, 17],
])('%i %% of %i is %i', (percentage, base, expected) => {
  expect(toFontSize(percentage, base)).toBe(expected);
});

// 110 lies between two sizes, so findStep gives nothing there. At 80 findNearStep answers 80
// downwards, since its search begins with the second size.
test.each([
  [findStep, 100, 80, 120],
  [findStep, 80, undefined, 100],
  [findStep, 120, 100, undefined],
  [findStep, 110, undefined, undefined],
  [findNearStep, 110, 100, 120],
  [findNearStep, 80, 80, 100],
  [findNearStep, 120, 100, 120],
  [findNearStep, 150, undefined, 120],
])('%p from %i leads to %s and %s', (find, current, smaller, greater) => {
  const sizes = listSizes(undefined);
  expect([find(sizes, current, -1), find(sizes, current, 1)]).toEqual([smaller, greater]);
});
