import { deepEqual } from '@/foundation/deepEqual';
import type { CalendarData, EditionInfo, PubdayEntry } from '@/foundation/records/edition';

/**
 * Adds issue days to the calendar. An edition replaces the one with its id on the same day, and days without a change
 * stay the same objects: the list may hold many years.
 */
export function mergeIssueDays(calendar: CalendarData, added: readonly PubdayEntry[]): CalendarData {
  const { publDates = [], publicationList = [] } = calendar;
  const merged = new Map<string, PubdayEntry>();
  const known = new Map(publicationList.map((day) => [day.pubday, day]));
  for (const { pubday, edition } of added) {
    const day = merged.get(pubday) ?? known.get(pubday);
    const editions = mergeEditions(day?.edition ?? [], edition ?? []);
    if (editions.length > 0 && editions !== day?.edition) merged.set(pubday, { ...day, pubday, edition: editions });
  }
  if (merged.size === 0 && calendar.publicationList && isNewestFirst(publDates)) return calendar;

  const newDays = [...merged.values()].filter(({ pubday }) => !known.has(pubday));
  const days = [...publicationList.map((day) => merged.get(day.pubday) ?? day), ...newDays].sort((a, b) =>
    newestFirst(a.pubday, b.pubday),
  );
  const hasSameDates = newDays.length === 0 && isNewestFirst(publDates);
  return { publDates: hasSameDates ? publDates : days.map(({ pubday }) => pubday), publicationList: days };
}

const newestFirst = (a: string, b: string): number => (a < b ? 1 : a > b ? -1 : 0);

const isNewestFirst = (days: readonly string[]): boolean =>
  days.every((day, index) => index === 0 || newestFirst(days[index - 1] ?? day, day) <= 0);

/** The editions of a day with the added ones, which replace those with their ids; the same list without a change. */
export function mergeEditions(current: EditionInfo[], added: readonly EditionInfo[]): EditionInfo[] {
  let result = current;
  for (const edition of added) {
    const index = result.findIndex(({ id }) => id === edition.id);
    if (index >= 0 && deepEqual(result[index], edition)) continue;
    if (result === current) result = [...current];
    result.splice(index < 0 ? result.length : index, 1, edition);
  }
  return result;
}
