/*
 * Asks the fCMS server for the issues of a range of days and merges them into a calendar. buildUrl
 * makes the address for both exports: one only returns it, for days given as text, the other also
 * fetches it, for days counted from today. The answer runs through getFcmsDocument, readfCMSIssues
 * and mergeIssueDays.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import { applog } from '@/foundation/log/applog';
import type { CalendarData, EditionDefinition } from '@/foundation/records/edition';
import type { SupplementEntry } from '@/foundation/records/supplement';
import { mergeIssueDays } from '@/store/slices/mergeIssueDays';
import type { RootState } from '@/store/types';
import { createFcmsClient } from './createFcmsClient';
import type { FcmsIssueListDocument } from './documents';
import { getFcmsDocument } from './getFcmsDocument';
import { readfCMSIssues } from './issues';

const log = applog.extend('fcms');

/** Without an edition the server names the issues of all. */
function buildUrl(servername: string, edition: string | undefined, start: string, end: string): string {
  const filter = edition === undefined ? '' : `&fs-edition-ids=${edition}`;
  return `${servername}/tagesausgaben/?fs-date-type=frei${filter}&fs-date-start=${start}&fs-date-end=${end}`;
}

/** Address of an edition's issues between two days. */
export const buildfCMSEditionsUrl = (state: RootState, edition: string, end: string, start: string): string =>
  buildUrl(selectConfig(state, 'epaper.servername') ?? '', edition, start, end);

/**
 * isComplete tells a failed load from a range without issues, as both have empty lists.
 */
type LoadedEditions = Required<CalendarData> & {
  fcmsSupplements: SupplementEntry[];
  /** The server has answered. */
  isComplete: boolean;
};

/** Issues between two days, given as distances from today. Never rejects. */
export async function loadfCMSEditions(
  definitions: EditionDefinition[],
  startOffset: number,
  endOffset: number,
  timeout: number,
  servername: string,
  userAgent: string,
): Promise<LoadedEditions> {
  // Negative offsets go back. On 2024-05-10 the offsets -6 and 1 give 2024-05-04 and 2024-05-11.
  const dayAt = (offset: number) => dayjs().add(offset, 'day').format(PUBDAY_FORMAT);
  // The filter is set for exactly one definition. None or several lead to a request for all
  // editions.
  const edition = definitions.length === 1 ? definitions[0]?.name : undefined;
  const url = buildUrl(servername, edition, dayAt(startOffset), dayAt(endOffset));
  try {
    const client = createFcmsClient(servername, timeout, userAgent);
    const document = await getFcmsDocument<FcmsIssueListDocument>(client, url, log);
    const { days, supplements } = readfCMSIssues(document, log);
    // Starts from an empty calendar, so the result holds this answer alone and the caller decides
    // how to join it to what is held.
    const { publDates = [], publicationList = [] } = mergeIssueDays({}, days);
    return { publDates, publicationList, fcmsSupplements: supplements, isComplete: true };
  } catch (error) {
    log.error(`could not read url ${url}: `, error);
    // The error ends here, after it is logged. A caller has to look at isComplete before it
    // replaces anything with these lists.
    return { publDates: [], publicationList: [], fcmsSupplements: [], isComplete: false };
  }
}
