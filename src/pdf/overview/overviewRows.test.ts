import type { PageEntry } from '@/foundation/records/page';
import { buildOverviewRows, findRow, jumpText, pageWidth, rowKey } from './overviewRows';

/** "3i" is an inlay page. */
const buildPages = (text: string): PageEntry[] =>
  text.split(' ').map((id) => ({ id, page: Number.parseInt(id, 10), isInlay: id.endsWith('i') }));

test.each([
  ['1 2 3 4 5 6', true, '1 2-3 4-5 6'],
  ['1 2 3 3i 4 5', true, '1 2-3 3i 4-5'],
  ['1 2 3 3i 4 5', false, '1 2-3 4-5'],
])('the rows of %s, inlays shown: %s', (pages, showInlays, expected) => {
  expect(buildOverviewRows(buildPages(pages), showInlays).map(rowKey).join(' ')).toBe(expected);
});

test('opens at the page on show', () => {
  const rows = buildOverviewRows(buildPages('1 2 3 4 5 6 7 8 9 U1'), true);
  expect([9, 1, 0, 99].map((page) => findRow(rows, page))).toEqual([4, 0, 0, 0]);
  const bound = buildPages('1 2 3 2i 3i 4 5');
  expect([3, -3, -2].map((page) => findRow(buildOverviewRows(bound, true), page))).toEqual([1, 3, 2]);
  expect(findRow(buildOverviewRows(bound, false), -3)).toBe(1);
});

test('two pages share the room', () => {
  expect([pageWidth(401, undefined), pageWidth(401, 150)]).toEqual([200, 150]);
});

test('tells the reader the page or the inlay page', () => {
  expect(buildPages('7 2i').map(jumpText)).toEqual(['7', '2_inlay']);
});
