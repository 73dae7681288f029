/*
 * Checks that a few view keys go round among the positions as the reader turns, and that unlimited
 * views stay with their positions.
 */
import { placeKey } from './placeKey';

const keys = (index: number, keptViews: number) =>
  [index - 1, index, index + 1].map((position) => placeKey(position, index, keptViews));

it('hands the view of a page left behind to the next one, and leaves the others their own', () => {
  expect([keys(4, 3), keys(5, 3), keys(4, 3)]).toEqual([
    ['view 0', 'view 1', 'view 2'],
    ['view 1', 'view 2', 'view 0'],
    ['view 0', 'view 1', 'view 2'],
  ]);
  // Two positions away is too far: 2 * 2 isn't below 3.
  expect(placeKey(6, 4, 3)).toBe('picture 6');
});

it('leaves each position its own view where these cost little', () => {
  // A remainder by Infinity is the position itself, so no two share a key.
  expect(new Set([...keys(4, Number.POSITIVE_INFINITY), ...keys(90, Number.POSITIVE_INFINITY)]).size).toBe(6);
  expect(placeKey(6, 1, Number.POSITIVE_INFINITY)).toBe(placeKey(6, 6, Number.POSITIVE_INFINITY));
});
