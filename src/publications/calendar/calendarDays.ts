import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';

export const dayFromToday = (count: number): string => dayjs().add(count, 'day').format(PUBDAY_FORMAT);

/** Issues may come out in the evening before. */
export const latestDay = (): string => dayFromToday(1);

/** A configured first day: a date, or a short text with its distance from today. */
export function readFirstDay(archiveMinDate: string | undefined): string | undefined {
  if (archiveMinDate === undefined) return undefined;
  return archiveMinDate.length < 8 ? dayFromToday(Number.parseInt(archiveMinDate, 10) || 0) : archiveMinDate;
}

type FirstDayRules = {
  archiveMinDate: string | undefined;
  rangeStartDate: string | undefined;
  /** How many days the archive goes back, when nothing else tells. */
  maxPublications: number | undefined;
};

/** The first day of the issue calendar; none when the publisher doesn't say. */
export function findFirstDay({ archiveMinDate, rangeStartDate, maxPublications }: FirstDayRules): string | undefined {
  const first = archiveMinDate === undefined ? rangeStartDate : readFirstDay(archiveMinDate);
  return first || (maxPublications === undefined ? undefined : dayFromToday(-maxPublications));
}
