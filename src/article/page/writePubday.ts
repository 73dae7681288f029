import { dayjs } from '@/foundation/dayjs';
import { writeIssueDay } from '@/foundation/writeIssueDay';

const PLACE = '%LOCATION%';
/** Stands for the place, whose letters would be read as parts of the format. */
const placeMark = '\u0001';

type Formats = { pubDateFormat: string; locationDateFormat: string };

/** The date of an article, with its place where both are known. A day without a time is the same in every time zone. */
export function writePubday(pubday: string | undefined, location: string | undefined, formats: Formats): string {
  if (!pubday) return '';
  const hasPlace = Boolean(location && formats.locationDateFormat);
  const format = hasPlace ? formats.locationDateFormat : formats.pubDateFormat;
  const prepared = format.replaceAll(PLACE, placeMark);
  const isDay = /^\d{4}-\d{2}-\d{2}$/.test(pubday);
  const written = isDay ? writeIssueDay(pubday, prepared) : dayjs(pubday).format(prepared);
  return written.replaceAll(placeMark, () => location ?? '');
}
