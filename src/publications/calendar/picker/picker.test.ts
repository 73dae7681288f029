/*
 * Checks the date arithmetic behind the picker without rendering anything: how a month falls into
 * weeks, how values are held within bounds, which years share a page and what taps make of a
 * range.
 */
import { type DayRange, pickDay, placeInRange } from './dayRange';
import { clamp, isWithin, weeksOfMonth, yearsAround } from './months';

describe('a month', () => {
  // The counts cover the extremes. February 2027 starts on a Monday and fills exactly 4 weeks;
  // August 2027 starts on a Sunday, so 6 gaps and 31 days make 37 places, hence 6 weeks.
  it.each([
    ['2027-02', 4, ['2027-02-01', '2027-02-28']],
    ['2028-02', 5, ['2028-02-01', '2028-02-29']],
    ['2027-08', 6, ['2027-08-01', '2027-08-31']],
    ['2026-03', 6, ['2026-03-01', '2026-03-31']],
  ])('%s has %s weeks from Monday', (month, count, ends) => {
    const weeks = weeksOfMonth(month);
    expect(weeks).toHaveLength(count);
    expect(weeks.every((week) => week.length === 7)).toBe(true);
    const days = weeks.flat();
    expect([days.find(Boolean), days.findLast(Boolean)]).toEqual(ends);
    for (const [index, day] of days.entries()) {
      // `getUTCDay` counts from Sunday as 0 while the weeks start on Monday: index 0 must give 1,
      // and index 6 must give 0. Reading the day as UTC keeps the local time zone out of it.
      if (day) expect(new Date(`${day}T00:00:00Z`).getUTCDay()).toBe((index + 1) % 7);
    }
  });

  it('is not left beyond the first and the last', () => {
    const bounds = { first: '2017-01', last: '2027-01' };
    expect(['2016-12', '2020-06', '2027-02'].map((month) => clamp(month, bounds))).toEqual([
      '2017-01',
      '2020-06',
      '2027-01',
    ]);
    expect(isWithin('1990-01', { first: undefined, last: '2027-01' })).toBe(true);
  });
});

// Pages are counted back from the last year, 2027. So 2016 is still on the newest page, and 2015
// is the newest year of the page before.
it.each([
  [2027, 2016, 2027],
  [2016, 2016, 2027],
  [2015, 2004, 2015],
])('shows %s among the years from %s to %s', (year, first, last) => {
  const years = yearsAround(year, 2027);
  expect([years[0], years.at(-1), years.length]).toEqual([first, last, 12]);
});

describe('a range of days', () => {
  // Plays the taps one after another, starting from an empty range.
  const pick = (...days: string[]) => days.reduce<DayRange>(pickDay, {});

  it.each([
    ['is open after one tap', ['2027-01-05'], { start: '2027-01-05' }],
    ['may be picked forward', ['2027-01-05', '2027-01-07'], { start: '2027-01-05', end: '2027-01-07' }],
    ['may be picked backward', ['2027-01-05', '2026-12-30'], { start: '2026-12-30', end: '2027-01-05' }],
    ['may be a single day', ['2027-01-05', '2027-01-05'], { start: '2027-01-05', end: '2027-01-05' }],
    ['begins anew with the third tap', ['2027-01-05', '2027-01-07', '2027-01-06'], { start: '2027-01-06' }],
  ])('%s', (_name, days, range) => {
    expect(pick(...days)).toEqual(range);
  });

  it('knows its ends and what lies between', () => {
    const range = pick('2027-01-05', '2027-01-07');
    const places = ['04', '05', '06', '07', '08'].map((day) => placeInRange(range, `2027-01-${day}`));
    expect(places).toEqual(['none', 'first', 'inside', 'last', 'none']);
  });
});
