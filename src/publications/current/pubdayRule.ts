import { getLatestPubdayOfEdition } from '@/foundation/days';
import type { CalendarData, EditionDefinition } from '@/foundation/records/edition';

export type PubdayMoment = {
  calendar: CalendarData;
  mainEdition: EditionDefinition | undefined;
  /** The issue day on show. */
  pubday: string | undefined;
  /** False once the reader has chosen another day than the newest. */
  latestPubday: boolean | undefined;
  /** An edition is being read. Its pages would go with its day. */
  isReading: boolean;
};

export type PubdayStep =
  | { kind: 'nothing' }
  /** Shows the newest day, or none when the edition has no issue. */
  | { kind: 'follow'; day: string | undefined }
  /** Leaves a chosen day on which the edition isn't published. */
  | { kind: 'leave day'; day: string | undefined };

const nothing: PubdayStep = { kind: 'nothing' };

/** Which issue day is to be on show after the calendar or the main edition has changed. */
export function choosePubday({ calendar, mainEdition, pubday, latestPubday, isReading }: PubdayMoment): PubdayStep {
  const { publicationList, publDates } = calendar;
  if (isReading || !mainEdition || !publicationList || !publDates?.length) return nothing;
  const latest = getLatestPubdayOfEdition(publicationList, mainEdition);
  if (!pubday || latestPubday !== false) {
    return latest === pubday ? nothing : { kind: 'follow', day: latest };
  }
  const entry = publicationList.find((day) => day.pubday === pubday);
  if (!entry || entry.edition.some(({ id }) => id === mainEdition.name)) return nothing;
  return { kind: 'leave day', day: latest };
}
