/** Days "YYYY-MM-DD"; the end is missing while a range is being picked. */
export type DayRange = { start?: string; end?: string };

/** What a tap makes of a range: the first one begins it, the second one ends it, on whichever side. */
export function pickDay({ start, end }: DayRange, day: string): DayRange {
  if (!start || end) return { start: day };
  return day < start ? { start: day, end: start } : { start, end: day };
}

export type DayPlace = 'none' | 'alone' | 'first' | 'inside' | 'last';

/** Where a day stands in the picked range. */
export function placeInRange({ start, end }: DayRange, day: string): DayPlace {
  if (day === start) return !end || end === start ? 'alone' : 'first';
  if (day === end) return 'last';
  return start && end && day > start && day < end ? 'inside' : 'none';
}
