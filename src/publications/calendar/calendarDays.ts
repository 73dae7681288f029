import { addDays } from '@/backends/search/searchedDays';

/** Issues may come out in the evening before. */
export const latestDay = (today: string): string => addDays(today, 1);

/** A configured first day: a date, or a short text with its distance from today. */
export function readFirstDay(archiveMinDate: string | undefined, today: string): string | undefined {
  if (archiveMinDate === undefined) return undefined;
  return archiveMinDate.length < 8 ? addDays(today, Number.parseInt(archiveMinDate, 10) || 0) : archiveMinDate;
}

type FirstDayRules = {
  today: string;
  archiveMinDate: string | undefined;
  rangeStartDate: string | undefined;
  /** How many days the archive goes back, when nothing else tells. */
  maxPublications: number | undefined;
};

/** The first day of the issue calendar; none when the publisher doesn't say. */
export function findFirstDay(rules: FirstDayRules): string | undefined {
  const { today, archiveMinDate, rangeStartDate, maxPublications } = rules;
  const first = archiveMinDate === undefined ? rangeStartDate : readFirstDay(archiveMinDate, today);
  return first || (maxPublications === undefined ? undefined : addDays(today, -maxPublications));
}
