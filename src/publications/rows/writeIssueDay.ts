import { dayjs } from '@/foundation/dayjs';

/** The publisher's day, wherever the reader is. */
export const writeIssueDay = (publicationDay: string, format?: string): string =>
  dayjs
    .utc(publicationDay)
    .tz('MET')
    .format(format || 'LL');
