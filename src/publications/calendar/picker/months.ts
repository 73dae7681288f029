import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';

/** Months are written "YYYY-MM" and days "YYYY-MM-DD", so that both compare as texts. */
const MONTH_FORMAT = 'YYYY-MM';

export const monthOf = (day: string): string => dayjs(day).format(MONTH_FORMAT);

const firstDayOf = (month: string) => dayjs(`${month}-01`);

export const moveMonth = (month: string, count: number): string =>
  firstDayOf(month).add(count, 'month').format(MONTH_FORMAT);

export function daysOfMonth(month: string): string[] {
  const first = firstDayOf(month);
  return Array.from({ length: first.daysInMonth() }, (_, index) => first.add(index, 'day').format(PUBDAY_FORMAT));
}

/** The days in weeks from Monday; the first and the last week may have gaps. */
export function weeksOfMonth(month: string): (string | undefined)[][] {
  const gaps = firstDayOf(month).isoWeekday() - 1;
  const places = [...Array<undefined>(gaps), ...daysOfMonth(month)];
  return Array.from({ length: Math.ceil(places.length / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_day, index) => places[week * 7 + index]),
  );
}

/** From the first to the last month, day or year that can be chosen; the first may be open. */
export type Bounds = { first: string | undefined; last: string };

export const isWithin = (value: string, { first, last }: Bounds): boolean =>
  (first === undefined || value >= first) && value <= last;

/** The value, or the end of the bounds that it lies beyond. */
export function clamp(value: string, { first, last }: Bounds): string {
  if (first !== undefined && value < first) return first;
  return value > last ? last : value;
}

const YEARS_AT_ONCE = 12;

/** The years that are shown together with a year; the newest of all is the last one of its page. */
export function yearsAround(year: number, lastYear: number): number[] {
  const newest = lastYear - YEARS_AT_ONCE * Math.floor((lastYear - year) / YEARS_AT_ONCE);
  return Array.from({ length: YEARS_AT_ONCE }, (_, index) => newest - YEARS_AT_ONCE + 1 + index);
}

export const monthsOfYear = (year: string): string[] =>
  Array.from({ length: 12 }, (_, index) => `${year}-${String(index + 1).padStart(2, '0')}`);
