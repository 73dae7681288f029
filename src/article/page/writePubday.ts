import { dayjs } from '@/foundation/dayjs';
import { writeIssueDay } from '@/foundation/writeIssueDay';

const PLACE = '%LOCATION%';
/** Stands for the place, whose letters would be read as parts of the format. */
const placeMark = '\u0001';

/** What articles are dated with when the layout document doesn't say. */
export const DATE_FORMAT = 'DD.MM.YYYY';

type Formats = {
  pubDateFormat: string;
  locationDateFormat?: string;
  /** The layout document's format for days. */
  dateFormat: string | undefined;
};

/** Whether two times of one day look different. */
const writesTime = (format: string): boolean =>
  dayjs.utc('2000-01-01T00:00').format(format) !== dayjs.utc('2000-01-01T13:14:15').format(format);

/**
 * The date of an article, with its place where both are known. A day without a time is the same in every time zone, and
 * the format can't give it one.
 */
export function writePubday(pubday: string | undefined, location: string | undefined, formats: Formats): string {
  if (!pubday) return '';
  const prepare = (format: string) => format.replaceAll(PLACE, placeMark);
  const format = prepare((location && formats.locationDateFormat) || formats.pubDateFormat);
  const isDay = /^\d{4}-\d{2}-\d{2}$/.test(pubday);
  const written = isDay
    ? writeIssueDay(pubday, writesTime(format) ? prepare(formats.dateFormat || DATE_FORMAT) : format)
    : dayjs(pubday).format(format);
  return written.replaceAll(placeMark, () => location ?? '');
}
