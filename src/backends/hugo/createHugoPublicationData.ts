/*
 * Reads the issue days out of a Hugo editions document and has them joined to the calendar so far,
 * which may be undefined, giving a calendar with all its members set.
 */
import { applog } from '@/foundation/log/applog';
import type { CalendarData } from '@/foundation/records/edition';
import { appendIssueDays } from '../appendIssueDays';
import type { HugoEditionsDocument } from './documents';
import { readHugoIssues } from './issues';

const log = applog.extend('paperData');

/** Adds the issue days of a month to the calendar. */
export const createHugoPublicationData = (
  existing: CalendarData | undefined,
  document: HugoEditionsDocument,
): Required<CalendarData> => appendIssueDays(existing, readHugoIssues(document, log).days);
