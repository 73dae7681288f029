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
  if (merged.size === 0 && calendar.publicationList) return calendar;

  const dates = new Set(publDates);
  const newDays = [...merged.values()].filter(({ pubday }) => !known.has(pubday));
  const newDates = newDays.map(({ pubday }) => pubday).filter((pubday) => !dates.has(pubday));
  return {
    publDates: newDates.length > 0 ? [...publDates, ...newDates].sort(newestFirst) : publDates,
    publicationList: [...publicationList.map((day) => merged.get(day.pubday) ?? day), ...newDays].sort((a, b) =>
      newestFirst(a.pubday, b.pubday),
    ),
  };
}

const newestFirst = (a: string, b: string): number => (a < b ? 1 : a > b ? -1 : 0);

function mergeEditions(current: EditionInfo[], added: readonly EditionInfo[]): EditionInfo[] {
  let result = current;
  for (const edition of added) {
    const index = result.findIndex(({ id }) => id === edition.id);
    if (index >= 0 && deepEqual(result[index], edition)) continue;
    if (result === current) result = [...current];
    result.splice(index < 0 ? result.length : index, 1, edition);
  }
  return result;
}
