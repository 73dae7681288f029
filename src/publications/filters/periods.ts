import { addDays } from '@/backends/search/searchedDays';
import type { TimePeriod } from '@/config/formats/cells/filterCalendar';
import { daysFromToday } from '@/foundation/days';

type Periods = readonly TimePeriod[] | undefined;

/** The one to begin with. */
export const findDefaultPeriod = (periods: Periods): TimePeriod | undefined =>
  periods?.find((period) => period.default === true);

/** Which entries of the list are marked. While the range calendar is open, it is the one that opens it. */
export function isPeriodSelected(
  entry: TimePeriod,
  selected: TimePeriod | undefined,
  isCalendarShown: boolean,
): boolean {
  if (isCalendarShown || selected?.calendar) return entry.calendar === true;
  return selected !== undefined && entry.begin === selected.begin && entry.end === selected.end;
}

/**
 * What the range calendar starts from: the selected days, under the name of the entry that opens it. A range that was
 * picked keeps its days when midnight passes.
 */
export function toCalendarPeriod(periods: Periods, selected: TimePeriod | undefined, today: string): TimePeriod {
  const dateOf = (offset: number | undefined) => (offset === undefined ? undefined : addDays(today, offset));
  const { begin, end, startDate = dateOf(begin), endDate = dateOf(end) } = selected ?? {};
  const entry = periods?.find(({ calendar }) => calendar) ?? { label: selected?.label ?? '' };
  return { ...entry, begin, end, startDate, endDate };
}

/** The period with another range of days, "YYYY-MM-DD". */
export const withRange = (period: TimePeriod, startDate: string, endDate: string): TimePeriod => ({
  ...period,
  startDate,
  endDate,
  begin: daysFromToday(startDate),
  end: daysFromToday(endDate),
});
