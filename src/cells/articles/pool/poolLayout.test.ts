/*
 * Checks the pool's geometry on a view of 400 by 600 whose cell spans two columns and three rows:
 * plain frames first, then the shifts that titles cause, then the cases that give no pool.
 */
import { layoutPool } from './poolLayout';

const cell = { x: 0, y: 0, columns: 2, rows: 3 };
const place = (x: number, y: number, columns = 1, rows = 1) => ({ x, y, columns, rows });
const view = { width: 400, height: 600 };
/**
 * Three rows share what two gaps of 10 leave of the height of 600.
 */
const row = (600 - 20) / 3;

test('places span columns and rows with their gaps', () => {
  const cells = [place(0, 0), place(1, 0), place(0, 1, 2, 2)];
  // Each column is (400 - 10) / 2 = 195 wide, so the second starts at 205, and a place over both
  // takes in the gap as well: 195 + 10 + 195 = 400.
  const pool = layoutPool(view, cell, { cells, gridSpacing: { rows: 10, columns: 10 } });
  expect(pool?.teasers.map(({ frame }) => frame)).toEqual([
    { left: 0, top: 0, width: 195, height: row },
    { left: 205, top: 0, width: 195, height: row },
    { left: 0, top: row + 10, width: 400, height: 2 * row + 10 },
  ]);
  expect(pool?.height).toBeCloseTo(3 * row + 20);
});

test('each title pushes down what follows, by its own height', () => {
  const cells = Array.from({ length: 6 }, (_, index) => place(0, index, 2));
  const layout = (heights: (number | undefined)[]) => {
    const sections = heights.map((height, index) => ({ index: index * 4, height }));
    const pool = layoutPool(view, cell, { cells, sections, sectionSpace: 20, gridSpacing: { rows: 10, columns: 0 } });
    // Subtracting `rowTop` leaves just what the titles add, and 6 rows with 5 gaps of 10 are the
    // height without titles.
    return {
      shifts: pool?.teasers.map(({ frame, rowTop }) => Math.round(frame.top - rowTop)),
      titles: pool?.teasers.flatMap(({ title, rowTop }) => (title ? Math.round(title.frame.top - rowTop) : [])),
      more: Math.round((pool?.height ?? 0) - 6 * row - 50),
    };
  };
  // The first place moves by 40 + 10, the next three by 40 + 20, and from index 4 on both titles
  // count: 2 * 60 = 120. The second title stands at 120 - 40 - 10 = 70.
  expect(layout([40, 40])).toEqual({ shifts: [50, 60, 60, 60, 120, 120], titles: [0, 70], more: 120 });
  // A title without a height counts as 40, so the last places move by 60 + 80 = 140.
  expect(layout([undefined, 60])).toEqual({ shifts: [50, 60, 60, 60, 140, 140], titles: [0, 70], more: 140 });
});

test('there is no pool without room', () => {
  expect(layoutPool(view, { ...cell, columns: 0 }, { cells: [place(0, 0)] })).toBeUndefined();
  expect(layoutPool({ width: 20, height: 20 }, { ...cell, padding: 10 }, { cells: [place(0, 0)] })).toBeUndefined();
});
