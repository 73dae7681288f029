/*
 * Checks the day rules against a clock fixed at 20:00 local time on 22 December 2025, from which
 * the expected days follow. Times carry no zone, so they are read as local like the pubdays, and
 * the results hold in whatever zone the tests run.
 */
import {
  checkEditionDay,
  convertYYYYMMTT_TTMMYYYY,
  dateCompareTo,
  getDiffDays,
  getLatestPubdayOfEdition,
  getPubdayEdition,
  isToday,
  isTomorrow,
} from './days';

const setClock = (time: string) => jest.useFakeTimers({ now: new Date(time) });

beforeEach(() => setClock('2025-12-22T20:00:00'));
afterEach(() => jest.useRealTimers());

// A lead of more than four hours crosses midnight. "-6" moves the clock to 02:00 on the 23rd, "+6"
// back to 14:00 on the 22nd. Decimals count in tenths of an hour times the digits, so "+2.25" is
// 120 + 25 × 6 = 270 minutes, the same as "+4:30". Without a sign nothing moves, and 0 or an empty
// text skips the check.
test.each([
  ['-6', '2025-12-23', '2025-12-24'],
  ['+6', '2025-12-22', '2025-12-23'],
  ['+4:30', '2025-12-23', '2025-12-24'],
  ['-4:30', '2025-12-22', '2025-12-23'],
  ['+2.5', '2025-12-22', '2025-12-23'],
  ['+4.5', '2025-12-23', '2025-12-24'],
  ['+2.25', '2025-12-23', '2025-12-24'],
  ['06:00', '2025-12-22', '2025-12-23'],
  ['.30', '2025-12-22', '2025-12-23'],
  [6, '2025-12-22', '2025-12-23'],
  [0, '2030-01-01', undefined],
  ['', '2030-01-01', undefined],
])('with the ready time %s the issue of %s is ready, that of %s is not', (readyTime, ready, notReady) => {
  const edition = { name: 'A', readyTime };
  expect(checkEditionDay(edition, ready)).toBe(true);
  if (notReady) expect(checkEditionDay(edition, notReady)).toBe(false);
});

// 05:00 less six hours is 23:00 on the 21st, so the 22nd is still to come.
test('the current day is held back into its morning', () => {
  setClock('2025-12-22T05:00:00');
  expect(checkEditionDay({ name: 'A', readyTime: '+6' }, '2025-12-22')).toBe(false);
});

// "-30" counts back from the clock's day. A text that is no date sets no first day and so shuts
// nothing out.
test.each([
  ['-30', '2025-11-22', '2025-11-21'],
  ['01.12.2025', '2025-12-01', '2025-11-30'],
  ['20251201', '2025-12-01', '2025-11-30'],
  [20251201, '2025-12-01', '2025-11-30'],
  ['2025-12-01', '2025-12-01', '2025-11-30'],
  ['soon', '2025-12-01', undefined],
])('an edition that starts on %s has %s but not %s', (startDate, first, before) => {
  expect(checkEditionDay({ name: 'A', startDate }, first)).toBe(true);
  if (before) expect(checkEditionDay({ name: 'A', startDate }, before)).toBe(false);
});

test('looks editions up in the list of days', () => {
  const issue = (id: string) => ({ id, uuid: id });
  const list = [
    { pubday: '2025-12-24', edition: [issue('A')] },
    { pubday: '2025-12-23', edition: [issue('B')] },
    { pubday: '2025-12-22', edition: [issue('A'), issue('B')] },
  ];
  // The 24th has the edition too but is not ready yet, so the search goes on to the 22nd.
  expect(getLatestPubdayOfEdition(list, { name: 'A', readyTime: '06:00' })).toBe('2025-12-22');
  expect(getLatestPubdayOfEdition(list, { name: 'C' })).toBeUndefined();
  expect(getPubdayEdition(list, { name: 'B' }, '2025-12-22')).toBe(list[2]?.edition[1]);
  expect(getPubdayEdition(list, { name: 'B' }, '2025-12-24')).toBeUndefined();
  expect(getPubdayEdition(list, { name: 'B' }, '2025-12-25')).toBe(false);
});

test('compares days', () => {
  expect([isToday('2025-12-22'), isToday('2025-12-23'), isTomorrow('2025-12-23')]).toEqual([true, false, true]);
  expect([15, 14, 16].map((day) => dateCompareTo(`2025-12-${day}T23:59`, 7))).toEqual([0, -1, 1]);
  // Differences are cut towards zero: the 23rd begins four hours ahead and gives 0, the 24th 28
  // hours ahead and gives -1. Adding 0 turns a -0 into 0, which `toEqual` tells apart.
  expect([21, 22, 23, 24].map((day) => getDiffDays(`2025-12-${day}T12:00`) + 0)).toEqual([1, 0, 0, -1]);
});

test.each([
  ['2025-12-22', '22.12.2025'],
  ['2025/12/22', '2025/12/22'],
  ['', ''],
])('convertYYYYMMTT_TTMMYYYY(%j) is %j', (pubday, expected) => {
  expect(convertYYYYMMTT_TTMMYYYY(pubday)).toBe(expected);
});
