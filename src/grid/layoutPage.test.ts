/*
 * Checks the arithmetic that turns columns, rows, gaps and padding into boxes, when a page has to
 * scroll, and how the keys of its cells hold.
 */
import type { GridCellConfig } from '@/config/formats/cells/cell';
import { layoutPage, type PageLayout } from './layoutPage';

const cells = (...places: Partial<GridCellConfig>[]) => places as GridCellConfig[];
/**
 * Reduces each box to left, top, width and height, the order of the expected numbers below.
 */
const boxes = (area: { width: number; height: number }, layout: PageLayout) =>
  layoutPage(area, layout).cells.map(({ box }) => [box.left, box.top, box.width, box.height]);

const small = { width: 320, height: 640 };

it.each<[string, PageLayout, number[][]]>([
  [
    'gaps lie between the cells and inside those that span several',
    { columns: 3, rows: 4, gridSpacing: { rows: 10, columns: 10 }, cells: cells({ x: 1, y: 1, columns: 2, rows: 2 }) },
    [[110, 162.5, 210, 315]],
  ],
  ['a cell that says nothing takes the first field', { columns: 4, rows: 4, cells: cells({}) }, [[0, 0, 80, 160]]],
  ['fractions count', { columns: 4, rows: 4, cells: cells({ x: 2.5, y: 0.5, rows: 1.5 }) }, [[200, 80, 80, 240]]],
  [
    'padding and largest width come off the grid',
    { columns: 2, rows: 2, maxWidth: 300, padding: { horizontal: 10, top: 40 }, cells: cells({ x: 1, y: 1 }) },
    [[140, 300, 140, 300]],
  ],
  ['no rows, no cells', { columns: 3, rows: 0, cells: cells({}) }, []],
  ['no columns, no cells', { rows: 2, cells: cells({}) }, []],
  ['no room, no cells', { columns: 1, rows: 1, padding: 400, cells: cells({}) }, []],
])('%s', (_name, layout, expected) => {
  expect(boxes(small, layout)).toEqual(expected);
});

it('scrolls when cells lie below the page, whatever rounding makes of the rows', () => {
  const layout = { columns: 4, rows: 4, gridSpacing: { columns: 10, rows: 10 } };
  // A row is (800 - 30) / 4 = 192.5 high, so the cell at `y: 5` ends at 5 * 202.5 + 192.5 = 1205.
  const long = layoutPage({ width: 1000, height: 800 }, { ...layout, cells: cells({ y: 5 }) });
  expect(long).toMatchObject({ isScrolling: true, content: { width: 1000, height: 1205 } });

  // Seven rows of such heights may not add up to exactly the height again, and a tiny excess must
  // not count as scrolling.
  for (const height of [640.1, 700.3, 811.7]) {
    const page = { columns: 1, rows: 7, cells: cells({ rows: 7 }) };
    expect(layoutPage({ width: 320, height }, page).isScrolling).toBe(false);
  }
});

it('keeps cells recognisable when another layout puts them elsewhere', () => {
  const keys = (list: GridCellConfig[]) =>
    layoutPage(small, { columns: 2, rows: 2, cells: list }).cells.map(({ key }) => key);
  const [first, second, link] = keys(cells({ contentType: 'text' }, { contentType: 'text' }, { contentType: 'link' }));
  expect(new Set([first, second, link]).size).toBe(3);
  // The order and the places have changed, but the link and the first text keep their keys.
  expect(keys(cells({ contentType: 'link', x: 1 }, { contentType: 'text', y: 1 }))).toEqual([link, first]);
});
