import type { CalendarData, PubdayEntry } from '@/foundation/records/edition';
import { mergeEditions } from '@/store/slices/mergeIssueDays';

/** Adds the days of a month that the calendar has loaded, new ones behind those that are there. */
export function appendIssueDays(
  { publDates = [], publicationList = [] }: CalendarData = {},
  added: PubdayEntry[],
): Required<CalendarData> {
  const days = new Map(publicationList.map((day) => [day.pubday, day]));
  for (const { pubday, edition } of added) {
    const known = days.get(pubday);
    const editions = mergeEditions(known?.edition ?? [], edition);
    if (editions !== known?.edition) days.set(pubday, { ...known, pubday, edition: editions });
  }
  const newDates = [...days.keys()].slice(publicationList.length);
  return { publDates: [...publDates, ...newDates], publicationList: [...days.values()] };
}
