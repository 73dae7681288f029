/*
 * Loads the list of issue days around the chosen day and merges it into the calendar in the store.
 * loadZarnEditionData guards against parallel runs with a flag in the session and decides whether
 * a request is due. requestIssueDays then fetches and parses the XML, and storeIssueDays marks the
 * covers to be checked and stores the merged calendar. After that the address is noted in the
 * local database, where isDue looks it up before the next load.
 */
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { db } from '@/files/downloadDatabase';
import { applog } from '@/foundation/log/applog';
import { printTimeUsedLog } from '@/foundation/log/printTimeUsedLog';
import type { PubdayEntry } from '@/foundation/records/edition';
import { sendHttpRequest } from '@/platform/http';
import { HttpError } from '@/platform/http/httpError';
import { batch } from '@/store/batch';
import { setCheckEditionPreview } from '@/store/slices/editionlist';
import { mergeIssueDays } from '@/store/slices/mergeIssueDays';
import { calendarToExtend, setCalendarData, setPaperQueryError } from '@/store/slices/paperData';
import { setIsEditionsLoading, setLoadEditions } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { renewTicket } from '../renewTicket';
import { storeToLocalDatabase } from '../storeToLocalDatabase';
import { readEditionList } from './editionList';
import { buildZarnEditionsUrl } from './editionsUrl';

const log = applog.extend('paperData');

/** A list that was loaded in this very second isn't loaded again. A failed lookup counts as a missing row. */
async function isDue(url: string): Promise<boolean> {
  // Both sides count in whole seconds. With a row from second 1000, a call at 1000.4 rounds to
  // 1000 and isn't due, while one at 1000.6 rounds to 1001 and is.
  const row = await db.fileInfo(url).catch(() => undefined);
  return !row?.lastModified || Math.round(Date.now() / 1000) > row.dtm1970;
}

/** Adds the list to the calendar and has changed and new covers fetched. */
const storeIssueDays =
  (days: PubdayEntry[]): AppThunk =>
  (dispatch, getState) => {
    const calendar = calendarToExtend(getState().paperData);
    // Taken from the calendar before the merge, because the covers of the new list are compared
    // with what was known until now.
    const known = new Map(calendar.publicationList?.map((day) => [day.pubday, day.edition]));
    const merged = mergeIssueDays(calendar, days);
    batch(() => {
      for (const { pubday, edition: editions } of days) {
        const knownEditions = known.get(pubday);
        for (const { id, uuid, previewUuid } of editions) {
          const before = knownEditions?.find((edition) => edition.id === id);
          // An edition that wasn't known has no earlier cover to differ from, so it doesn't count
          // as changed.
          const hasNewCover = before !== undefined && before.previewUuid !== previewUuid;
          if (hasNewCover) log.info(`loadEditionData(): PreviewFile for edition ${id} has changed`);
          // A day that is new to the calendar gets its cover checked only if it has a single
          // edition. With three editions on a new day, none is marked here; on a known day, only
          // changed covers are.
          if (hasNewCover || (!knownEditions && editions.length === 1)) {
            dispatch(setCheckEditionPreview(pubday, id, uuid, true));
          }
        }
      }
      dispatch(setCalendarData(merged));
    });
    // The range in the log covers the whole merged calendar, not just the days that were loaded
    // now.
    const { publDates = [] } = merged;
    if (publDates.length > 0) {
      const range = `read dates from ${publDates[0]} to ${publDates.at(-1)}: ${publDates.length} entries.`;
      log.info(`loadEditionData(): read publications/editions, ${range}`);
    }
  };

/** False when the server doesn't answer. */
const requestIssueDays =
  (url: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const startTime = Date.now();
    const { timeout } = selectRequestSettings(getState());
    try {
      // The XML parser is imported on demand, alongside the request, so neither waits for the
      // other.
      const [response, { parseXml }] = await Promise.all([
        sendHttpRequest({ url, headers: { Accept: 'application/xml' }, timeout, retries: 3 }),
        import('@/foundation/parseXml'),
      ]);
      // An answer with another status leaves its text as the query error in the store; a request
      // that throws is only logged.
      if (response.status !== 200) {
        dispatch(setPaperQueryError(response.statusText));
        log.error(`loadEditionData(): an error occured during search from ${url}: ${response.status}`);
        return false;
      }
      printTimeUsedLog(log, response, url, startTime);
      // Parsing and storing come before the database entry. If the list can't be read, the error
      // skips the entry.
      dispatch(storeIssueDays(readEditionList(parseXml(response.text))));
      await storeToLocalDatabase(url, response.headers);
      return true;
    } catch (error) {
      // The renewal runs on its own and the request isn't repeated here; the caller just gets
      // false.
      if (error instanceof HttpError && error.status === 401) {
        log.warn(`loadEditionData(): plakorticket invalid: ${url}`);
        void dispatch(renewTicket());
      } else {
        log.warn(`loadEditionData(): ${url}: `, error);
      }
      return false;
    }
  };

/** Loads the issue days around the day on show. One load runs at a time. False when the server doesn't answer. */
export const loadZarnEditionData =
  (online: boolean | null | undefined): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const state = getState();
    // Nothing is awaited between this check and setting the flag below, so two calls can't both
    // get through.
    if (state.session.isEditionsLoading) {
      log.info('loadEditionData(): already loading ...');
      return false;
    }
    const url = buildZarnEditionsUrl(state, state.session.publicationDay);
    if (!url) return false;
    dispatch(setIsEditionsLoading(true));
    try {
      const mayLoad = await isDue(url);
      // An unknown connection state, null or undefined, is treated like being offline.
      const isLoading = online === true && mayLoad;
      batch(() => {
        // An earlier error is cleared only when a new request really starts; offline it stays.
        if (isLoading) dispatch(setPaperQueryError());
        dispatch(setLoadEditions(false));
      });
      // The await matters: without it the finally block would clear the flag while the request is
      // still running.
      if (isLoading) return await dispatch(requestIssueDays(url));
      // A list that isn't due yet counts as success, although nothing was requested.
      if (online) {
        log.info(`loadEditionData(): results are up to date: ${url}`);
        return true;
      }
      const dayCount = getState().paperData.editions.publDates?.length ?? 0;
      log.info(`loadEditionData(): offline: ${url}, dayCount: ${dayCount}`);
      return false;
    } finally {
      dispatch(setIsEditionsLoading(false));
    }
  };
