/*
 * Pins the arithmetic of the bar sizes with plain numbers, without a store or a component.
 */
import { barHeight, placeIsland, titleWidth } from './barSizes';

test.each([
  [400, {}, { width: 368, left: 16 }],
  [400, { maxWidth: 300 }, { width: 300, left: 50 }],
  [400, { distance: 30, maxWidth: 390 }, { width: 340, left: 30 }],
])('on a screen of %i the floating bar keeps its distance (%p)', (width, conf, expected) => {
  expect(placeIsland(width, conf)).toEqual(expected);
});

test('the titles of the neighbours leave room for the arrows', () => {
  // 200 less 30, 4 and twice 3 is 160; a margin given as a bare number takes nothing off, hence
  // 170.
  expect(titleWidth(500, { size: 30, margin: { left: 4, horizontal: 3 } })).toBe(160);
  expect(titleWidth(500, { margin: 8 })).toBe(170);
  expect(barHeight({ height: 60, padding: { top: 4, vertical: 5 } })).toBe(46);
});
