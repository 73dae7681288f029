import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import { applog } from '@/foundation/log/applog';
import type { CalendarData, EditionDefinition } from '@/foundation/records/edition';
import { mergeIssueDays } from '@/store/slices/mergeIssueDays';
import { getHugoEditions } from './client';
import { buildHugoEditionsUrlPeriod } from './editionsUrl';
import { type HugoSupplements, readHugoIssues } from './issues';

const log = applog.extend('loadHugoEditions');

type LoadedEditions = Required<CalendarData> & {
  supplements: HugoSupplements[];
  /** Every edition was answered. */
  isComplete: boolean;
};

/** Issues of several editions between two days, given as distances from today. Never rejects. */
export async function loadHugoEditions(
  definitions: EditionDefinition[],
  startOffset: number,
  endOffset: number,
  timeout: number,
  servername: string,
  token: string,
): Promise<LoadedEditions> {
  const dayAt = (offset: number) => dayjs().add(offset, 'day').format(PUBDAY_FORMAT);
  let calendar: CalendarData = {};
  const allSupplements: HugoSupplements[] = [];
  let isComplete = true;
  for (const { name } of definitions) {
    const url = buildHugoEditionsUrlPeriod(servername, name, dayAt(startOffset), dayAt(endOffset));
    try {
      const request = { url, token, timeout: timeout || 5000, log };
      const { document } = await getHugoEditions(request);
      const { days, supplements } = readHugoIssues(document, log);
      calendar = mergeIssueDays(calendar, days);
      allSupplements.push(...supplements);
    } catch (error) {
      isComplete = false;
      log.error(`error calling ${url}: `, error);
    }
  }
  const { publDates = [], publicationList = [] } = calendar;
  return { publDates, publicationList, supplements: allSupplements, isComplete };
}
