import type { TimePeriod } from '@/config/formats/cells/filterCalendar';
import { dayjs } from '@/foundation/dayjs';
import { daysBetween, PUBDAY_FORMAT } from '@/foundation/days';

/**
 * First and last day of a period, counted from a day. A range that was picked in the calendar keeps its own days; the
 * others go along with the day.
 */
export const countFrom = (
  day: string | Date,
  { begin = 0, end = 0, startDate, endDate }: Partial<TimePeriod> = {},
) => ({
  begin: startDate ? daysBetween(day, startDate) : begin,
  end: endDate ? daysBetween(day, endDate) : end,
});

export const addDays = (day: string | undefined, count: number): string =>
  dayjs(day).add(count, 'day').format(PUBDAY_FORMAT);
