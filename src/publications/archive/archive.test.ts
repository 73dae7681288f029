/*
 * Tests how the archive picks issues for a period and a selection, cuts them into rows and joins
 * them with their definitions. A small fixed list and a fixed day stand behind the period cases,
 * so the results don't depend on the clock.
 */
import type { EditionInfo, PubdayEntry } from '@/foundation/records/edition';
import { withRange } from '../filters/periods';
import { cutIntoRows, toEntry } from './archiveRows';
import { computePool } from './editionPool';

const today = '2027-01-15';

const issue = (id: string, day: string): EditionInfo => ({ id, uuid: `${id}${day}` });
const day = (pubday: string, ...ids: string[]): PubdayEntry => ({
  pubday,
  edition: ids.map((id) => issue(id, pubday)),
});
/**
 * Newest day first, as computePool keeps this order and cuts from the front. The 20th lies beyond
 * tomorrow, the 16th.
 */
const list = [
  day('2027-01-20', 'a'),
  day('2027-01-16', 'a'),
  day('2027-01-15', 'a', 'b', 'c'),
  day('2027-01-14', 'c'),
  day('2027-01-08', 'b'),
  day('2027-01-07', 'a'),
];
/**
 * Shortens each issue to its day of the month and its edition: a on 2027-01-15 becomes 15a.
 */
const pool = (names: string[], begin?: number, end?: number) =>
  computePool(
    list,
    names.map((name) => ({ name })),
    { begin, end },
    today,
  ).map(({ pubday, edition }) => `${pubday.slice(8)}${edition.id}`);

// The numbers are days counted from today: -7 to 0 covers the 8th to the 15th, both included. From
// 2 to 9 the 20th would be in range, but the limit of 2 - 2 = 0 days leaves nothing.
it.each([
  ['a week with both of its ends', ['a', 'b'], -7, 0, ['15a', '15b', '08b']],
  ['the editions of a day in the order of the selection', ['b', 'a'], 0, 1, ['16a', '15b', '15a']],
  ['an edition alone', ['c'], -31, 1, ['15c', '14c']],
  ['tomorrow', ['a'], 1, 1, ['16a']],
  ['nothing beyond tomorrow', ['a'], 2, 9, []],
  ['nothing where the end comes first', ['a'], 0, -7, []],
  ['nothing without a period', ['a'], undefined, undefined, []],
  ['nothing without an edition', [], -7, 0, []],
])('holds %s', (_name, names, begin, end, issues) => {
  expect(pool(names, begin, end)).toEqual(issues);
});

it('keeps the days that were picked when midnight has passed', () => {
  // Today is the 16th in the call below. If the picked range moved along by a day, it would take
  // in the 15th and lose the 8th.
  const picked = withRange({ label: 'Zeitraum', calendar: true }, '2027-01-08', '2027-01-14');
  expect(computePool(list, [{ name: 'b' }, { name: 'c' }], picked, '2027-01-16').map(({ pubday }) => pubday)).toEqual([
    '2027-01-14',
    '2027-01-08',
  ]);
});

it('numbers the issues through all rows', () => {
  // Seven issues in rows of three need three rows, as 7 / 3 is rounded up, and the last one holds
  // a single issue.
  const issues = Array.from({ length: 7 }, (_, index) => ({ pubday: `${index}`, edition: issue('a', `${index}`) }));
  expect(cutIntoRows(issues, 3).map((row) => [row.start, row.issues.length])).toEqual([
    [0, 3],
    [3, 3],
    [6, 1],
  ]);
  expect(cutIntoRows([], 3)).toEqual([]);
});

it('names an issue by its id when its edition is configured no longer', () => {
  const found = { pubday: '2027-01-15', edition: issue('a', '1') };
  // toMatchObject compares only the keys given here, so the other fields of the entry may change
  // without breaking the test.
  expect(toEntry(found, undefined)).toMatchObject({ name: 'a', id: 'a', publicationDay: '2027-01-15' });
  expect(toEntry(found, { name: 'a', title: 'Anfurt', paper: 'p' })).toMatchObject({ title: 'Anfurt', paper: 'p' });
});
