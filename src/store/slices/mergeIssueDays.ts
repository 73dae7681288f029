import { deepEqual } from '@/foundation/deepEqual';
import type { CalendarData, EditionInfo, PubdayEntry } from '@/foundation/records/edition';

/**
 * Adds issue days to the calendar. An edition replaces the one with its id on the same day, and days without a change
 * stay the same objects. The list may hold many years: it is walked through once, however many days come.
 */
export function mergeIssueDays(calendar: CalendarData, added: readonly PubdayEntry[]): CalendarData {
  const { publDates = [], publicationList = [] } = calendar;
  const additions = new Map<string, EditionInfo[]>();
  for (const { pubday, edition } of added) {
    if (edition?.length) additions.set(pubday, mergeEditions(additions.get(pubday) ?? [], edition));
  }

  let changed = !calendar.publicationList;
  const days = publicationList.map((day) => {
    const editions = additions.get(day.pubday);
    if (!editions) return day;
    additions.delete(day.pubday);
    const edition = mergeEditions(day.edition ?? [], editions);
    if (edition === day.edition) return day;
    changed = true;
    return { ...day, edition };
  });
  if (additions.size === 0 && publDates.every((day, index) => index === 0 || day <= (publDates[index - 1] ?? day))) {
    return changed ? { publDates, publicationList: days } : calendar;
  }

  for (const [pubday, edition] of additions) days.push({ pubday, edition });
  return {
    publDates: [...new Set([...publDates, ...additions.keys()])].sort(newestFirst),
    publicationList: days.sort((a, b) => newestFirst(a.pubday, b.pubday)),
  };
}

const newestFirst = (a: string, b: string): number => (a < b ? 1 : a > b ? -1 : 0);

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
