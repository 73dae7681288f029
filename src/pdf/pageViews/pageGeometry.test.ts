import { calcPdfNativeScale, combineBoxes, getPageSize, getPdfInsets } from './pageGeometry';

test.each([
  [499, 900, 4],
  [500, 900, 3],
  [800, 600, 3],
])('a screen of %d x %d zooms up to %d', (width, height, scale) => {
  expect(calcPdfNativeScale(4, { width, height })).toBe(scale);
});

test.each([
  [10, { top: 10, bottom: 10, left: 10, right: 10 }],
  [
    { top: 5, bottom: 5 },
    { top: 5, bottom: 5 },
  ],
  [undefined, { top: 0, bottom: 0, left: 0, right: 0 }],
])('insets %j', (insets, expected) => {
  expect(getPdfInsets({ insets })).toEqual(expected);
});

test('the areas of the right page lie beside those of the left one', () => {
  const left = { id: 1, width: '800', height: 1200, boxlist: [{ boxId: 'a', x: 5, y: 7 }] };
  const right = { id: 2, width: 800, boxlist: [{ boxId: 'b', x: '120', y: '3' }] };
  expect(combineBoxes(left, right)).toEqual([
    { boxId: 'a', x: 5, y: 7 },
    { boxId: 'b', x: '920', y: '3' },
  ]);
  expect(right.boxlist[0]?.x).toBe('120');
  expect(combineBoxes({ ...left, width: undefined }, right)[1]?.x).toBe('920');
});

test('an ad that is a page covers it', () => {
  const ad = { id: 'ad', boxlist: [{ type: 'inlay', mediaUrl: 'x.example' }] };
  expect(combineBoxes(ad)).toEqual([{ type: 'inlay', mediaUrl: 'x.example', x: 0, y: 0, ...getPageSize(ad) }]);
});
