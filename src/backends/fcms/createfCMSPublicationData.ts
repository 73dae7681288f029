/*
 * Turns an answer with an issue list into calendar days and appends them to those already held,
 * dropping the supplements that readfCMSIssues also returns. An answer without a list contributes
 * no days.
 */
import { applog } from '@/foundation/log/applog';
import type { CalendarData } from '@/foundation/records/edition';
import { appendIssueDays } from '../appendIssueDays';
import type { FcmsIssueListDocument } from './documents';
import { readfCMSIssues } from './issues';

const log = applog.extend('fcms');

/** Adds the issue days of a month to the calendar. */
export function createfCMSPublicationData(
  existing: CalendarData | undefined,
  document: FcmsIssueListDocument,
): Required<CalendarData> {
  if (!document.issueList) log.info('no entries found in query.');
  return appendIssueDays(existing, readfCMSIssues(document, log).days);
}
