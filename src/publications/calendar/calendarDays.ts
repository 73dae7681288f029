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
