/*
 * Checks which entry of the list is marked for a selection, how a selection turns into calendar
 * days, and how picked days are counted back into offsets from today. The clock stands still at a
 * late hour, and the sample periods are shared by the tests without being changed.
 */
import type { TimePeriod } from '@/config/formats/cells/filterCalendar';
import { isPeriodSelected, toCalendarPeriod, withRange } from './periods';

// The time names no zone, so it is read as local time. This close to midnight, a count by hours or
// by UTC dates could slip by a day.
beforeEach(() => jest.useFakeTimers({ now: new Date('2027-03-30T23:30:00') }));
afterEach(() => jest.useRealTimers());

const today = '2027-03-30';
const week: TimePeriod = { label: 'Woche', begin: -7, end: 0 };
const month: TimePeriod = { label: 'Monat', begin: -31, end: 0 };
const any: TimePeriod = { label: 'Zeitraum', calendar: true };
const periods = [week, month, any];
const marked = (selected: TimePeriod | undefined, isCalendarShown = false) =>
  periods.filter((entry) => isPeriodSelected(entry, selected, isCalendarShown)).map(({ label }) => label);

it('marks the selected period, or the one that opens the calendar while that is open', () => {
  expect(marked(week)).toEqual(['Woche']);
  expect(marked(week, true)).toEqual(['Zeitraum']);
  expect(marked({ ...any, begin: -7, end: 0 })).toEqual(['Zeitraum']);
  expect(marked(undefined)).toEqual([]);
});

it('opens the calendar with the days of the selected period, also over the change of clocks', () => {
  expect(toCalendarPeriod(periods, week, today)).toEqual({
    ...any,
    begin: -7,
    end: 0,
    startDate: '2027-03-23',
    endDate: '2027-03-30',
  });
  // Offsets and dates are undefined here, and toEqual ignores undefined properties, so the bare
  // entry matches.
  expect(toCalendarPeriod(periods, undefined, today)).toEqual(any);
});

it('still shows the days that were picked when midnight has passed', () => {
  const picked = withRange(any, '2027-03-27', '2027-03-29');
  // The stored begin is -3, which counted from the 31st would give the 28th. The expected 27th
  // shows that stored dates win over offsets.
  expect(toCalendarPeriod(periods, picked, '2027-03-31')).toMatchObject({
    startDate: '2027-03-27',
    endDate: '2027-03-29',
  });
});

it.each([
  ['2027-03-27', '2027-03-31', -3, 1],
  ['2027-03-30', '2027-03-30', 0, 0],
  ['2025-03-30', '2025-04-01', -730, -728],
])('counts %s to %s from today', (startDate, endDate, begin, end) => {
  expect(withRange(any, startDate, endDate)).toEqual({ ...any, startDate, endDate, begin, end });
});
