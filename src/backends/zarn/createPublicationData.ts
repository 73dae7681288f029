import type { CalendarData } from '@/foundation/records/edition';
import { appendIssueDays } from '../appendIssueDays';
import { readEditionList } from './editionList';

/** Adds the days of a month's list that the calendar doesn't hold yet. */
export function createPublicationData(existing: CalendarData | undefined, document: unknown): Required<CalendarData> {
  const known = new Set(existing?.publDates);
  return appendIssueDays(
    existing,
    readEditionList(document).filter(({ pubday }) => !known.has(pubday)),
  );
}
