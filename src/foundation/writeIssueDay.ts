import { dayjs } from './dayjs';

/** An issue day in the newspaper's language. It is the publisher's day, wherever the reader is. */
export const writeIssueDay = (pubday: string, format?: string): string =>
  dayjs
    .utc(pubday)
    .tz('MET')
    .format(format || 'LL');
