/*
 * Checks how pages are paired into rows, which row the overview opens at, how wide a page gets and
 * how a page is named for the reader.
 */
import type { PageEntry } from '@/foundation/records/page';
import { jumpText } from '../pages/jumpTarget';
import { buildOverviewRows, findRow, pageWidth, rowKey } from './overviewRows';

/** "3i" is an inlay page. */
const buildPages = (text: string): PageEntry[] =>
  text.split(' ').map((id) => ({ id, page: Number.parseInt(id, 10), isInlay: id.endsWith('i') }));

// The first page stands alone and the next ones pair up, so a sixth page is left alone at the end.
// An inlay page gets a row of its own and doesn't disturb the pairs after it.
test.each([
  ['1 2 3 4 5 6', true, '1 2-3 4-5 6'],
  ['1 2 3 3i 4 5', true, '1 2-3 3i 4-5'],
  ['1 2 3 3i 4 5', false, '1 2-3 4-5'],
])('the rows of %s, inlays shown: %s', (pages, showInlays, expected) => {
  expect(buildOverviewRows(buildPages(pages), showInlays).map(rowKey).join(' ')).toBe(expected);
});

test('opens at the page on show', () => {
  const bound = buildPages('1 2 3 2i 3i 4 5 U1 2*');
  const rows = buildOverviewRows(bound, true);
  const find = (id: string, shown = rows) => findRow(shown, { curPage: Number.parseInt(id, 10) || 0, curPageId: id });
  // "U1" and "2*" share the last row and are found by id, although "2*" has the same number as
  // page 2 in row 1. The unknown "99" falls back to row 0.
  expect(['3', '2i', '3i', 'U1', '2*', '99'].map((id) => find(id))).toEqual([1, 2, 3, 5, 5, 0]);
  const own = buildOverviewRows(bound, false);
  // With the inlays left out, no row has the id "3i". The sign of -3 is dropped, and page 3 is
  // found in row 1.
  expect(findRow(own, { curPage: -3, curPageId: '3i' })).toBe(1);
  expect(findRow(own, { curPage: 0 })).toBe(0);
});

test('two pages share the room', () => {
  // Half of 401 is rounded down to 200; a maximum of 150 is smaller and wins.
  expect([pageWidth(401, undefined), pageWidth(401, 150)]).toEqual([200, 150]);
});

test('tells the reader the page or the inlay page', () => {
  expect(buildPages('7 2i').map(jumpText)).toEqual(['7', '2_inlay']);
});
