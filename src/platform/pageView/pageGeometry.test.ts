/*
 * Checks the geometry of the page view with figures that can be worked out by hand. The first
 * group fits pages into a frame, the second limits and cuts zoomed pages, and the third finds
 * boxes from points in the frame. The last two build on what the first one checks: where pages
 * stand at zoom 1.
 */
import { placePages, type Rect } from '../pageDrawing/geometry';
import { boxAt } from './boxes';
import { holdInside, onScreen, seenPart, WHOLE, zoomAround } from './zoom';

const page = { width: 700, height: 1000 };
/**
 * Gives four whole numbers, so tiny fractions from the scaling don't matter.
 */
const rounded = ({ x, y, width, height }: Rect) => [x, y, width, height].map(Math.round);

describe('pages in their frame', () => {
  // In the wide frame the height decides: 500 / 1000 halves the page to 350 by 500, and (900 -
  // 350) / 2 leaves 275 at the left. A page of unknown size takes up as much room as its
  // neighbour. The 20 by 20 page grows to the common height of 500.
  it.each([
    ['a high frame', { width: 350, height: 800 }, [page], [[0, 150, 350, 500]]],
    ['a wide frame', { width: 900, height: 500 }, [page], [[275, 0, 350, 500]]],
    [
      'two pages',
      { width: 900, height: 500 },
      [page, page],
      [
        [100, 0, 350, 500],
        [450, 0, 350, 500],
      ],
    ],
    [
      'one whose size is unknown',
      { width: 900, height: 500 },
      [undefined, page],
      [
        [100, 0, 350, 500],
        [450, 0, 350, 500],
      ],
    ],
    [
      'a wider neighbour, equally high',
      { width: 1400, height: 500 },
      [page, { width: 20, height: 20 }],
      [
        [275, 0, 350, 500],
        [625, 0, 500, 500],
      ],
    ],
  ])('are as large as they can be in %s', (_, frame, pages, places) => {
    expect(placePages(frame, pages).map(rounded)).toEqual(places);
  });
});

describe('zoom', () => {
  const window = { x: 0, y: 0, width: 400, height: 800 };
  // Centred in the window: (800 - 500) / 2 = 150.
  const standing = { x: 0, y: 150, width: 400, height: 500 };

  it('keeps the point between the fingers in its place', () => {
    const point = { x: 100, y: 300 };
    const zoomed = zoomAround(zoomAround(WHOLE, 2, point), 3, point);
    // `onScreen` takes a rectangle, so the point is given as one without any size.
    expect(onScreen({ ...point, width: 0, height: 0 }, zoomed)).toMatchObject(point);
  });

  // At zoom 2 the page is 800 wide in a window of 400, so x stays between -400 and 0. At zoom 1.2
  // it is only 600 high and gets centred: its top belongs at 100, and 150 * 1.2 - 80 = 100.
  it.each([
    ['a gap at the left', { zoom: 2, x: 50, y: -300 }, { zoom: 2, x: 0, y: -300 }],
    ['a gap at the lower right', { zoom: 2, x: -900, y: -900 }, { zoom: 2, x: -400, y: -500 }],
    ['a page lower than the window', { zoom: 1.2, x: -10, y: 90 }, { zoom: 1.2, x: -10, y: -80 }],
  ])('leaves no room for %s', (_, wanted, held) => {
    expect(holdInside(wanted, standing, window)).toEqual(held);
  });

  it('finds what is seen of a page, in whole pixels', () => {
    // The top lies at 150 * 2 - 250 = 50, and the window ends at 800, which leaves a height of
    // 750.
    expect(seenPart(standing, { zoom: 2, x: -100.3, y: -250 }, window, 2)).toEqual({
      x: 0,
      y: 50,
      width: 400,
      height: 750,
    });
    // The page begins at 0.3, which is 0.6 of a pixel at density 2; the seen part still starts at
    // 0.
    expect(seenPart(standing, { zoom: 1, x: 0.3, y: 0 }, window, 2)).toEqual({ x: 0, y: 150, width: 400, height: 500 });
    // Moved 500 to the right, the page lies outside the window of 400.
    expect(seenPart(standing, { zoom: 2, x: 500, y: 0 }, window, 2)).toBeUndefined();
  });
});

describe('the tapped box', () => {
  const unit = { width: 1000, height: 1500 };
  // Both pages are halved to 500 by 750, and the right one begins at x 500.
  const places = placePages({ width: 1000, height: 750 }, [unit, unit]);
  // Numbers and numeric strings are mixed on purpose, as `placeBox` accepts both. The middle of
  // the last box is 800 + 200 = 1000, so it counts to the right page, yet it covers x 400 to 600
  // in the frame.
  const boxes = [
    { boxId: 'article', x: '100', y: '100', width: '800', height: '800' },
    { boxId: 'picture in it', x: 200, y: 200, width: 100, height: 100 },
    { boxId: 'without a place' },
    { boxId: 'right page', x: '1100', y: '300', width: '200', height: '200' },
    { boxId: 'across both', x: 800, y: 1200, width: 400, height: 200 },
  ];

  it.each([
    [{ x: 60, y: 300 }, 'article'],
    [{ x: 120, y: 120 }, 'picture in it'],
    [{ x: 575, y: 175 }, 'right page'],
    [{ x: 575, y: 640 }, 'across both'],
    [{ x: 425, y: 640 }, 'across both'],
    [{ x: 10, y: 10 }, undefined],
  ])('at %j is %s', (point, boxId) => {
    expect(boxAt(point, boxes, places, [unit, unit])?.boxId).toBe(boxId);
  });

  it('lies where the right page says, also when that page counts in another unit', () => {
    const small = { width: 500, height: 750 };
    const box = { boxId: 'right page', x: '1050', y: '150', width: '100', height: '100' };
    // The right page is 500 units wide on 500 in the frame, so its scale is 1. The box starts 50
    // units into it and covers x 550 to 650, which leaves 690 outside.
    expect(boxAt({ x: 575, y: 175 }, [box], places, [unit, small])?.boxId).toBe('right page');
    expect(boxAt({ x: 690, y: 175 }, [box], places, [unit, small])).toBeUndefined();
  });
});
