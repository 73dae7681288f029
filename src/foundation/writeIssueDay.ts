import { dayjs } from './dayjs';

const isDay = /^\d{4}-\d\d-\d\d$/;

/** An issue day in the newspaper's language. It is the publisher's day, wherever the reader is. */
export function writeIssueDay(pubday: string, format?: string): string {
  const time = dayjs.utc(pubday);
  // Looking up a time zone takes long the first time, and a day without a time is the same in all of them.
  return (isDay.test(pubday) ? time : time.tz('MET')).format(format || 'LL');
}
