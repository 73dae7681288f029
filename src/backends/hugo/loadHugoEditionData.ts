import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { applog } from '@/foundation/log/applog';
import { batch } from '@/store/batch';
import { setHugoSupplements } from '@/store/slices/hugoReducer';
import { mergeIssueDays } from '@/store/slices/mergeIssueDays';
import { calendarToExtend, setCalendarData } from '@/store/slices/paperData';
import type { AppThunk } from '@/store/types';
import { storeToLocalDatabase } from '../storeToLocalDatabase';
import { getHugoEditions } from './client';
import { buildHugoEditionsUrl } from './editionsUrl';
import { readHugoIssues } from './issues';

const log = applog.extend('paperData');

/** Gives the number of issues in the answer, or nothing after a failure. */
const loadIssues =
  (url: string): AppThunk<Promise<number | undefined>> =>
  async (dispatch, getState) => {
    try {
      const { timeout } = selectRequestSettings(getState());
      const token = getState().hugoReducer.jwt;
      const { document, headers } = await getHugoEditions({ url, token, timeout, log });
      const { days, supplements } = readHugoIssues(document, log);
      batch(() => {
        for (const { edition, pubday, supplement } of supplements) {
          dispatch(setHugoSupplements(edition, pubday, supplement));
        }
        dispatch(setCalendarData(mergeIssueDays(calendarToExtend(getState().paperData), days)));
      });
      await storeToLocalDatabase(url, headers);
      return document.editions?.length;
    } catch (error) {
      log.error(`loadHugoEditionData(): error executing ${url}: `, error);
      return undefined;
    }
  };

/**
 * Loads the latest issues of the main edition, and once further back when there are none. False when the server doesn't
 * answer.
 */
export const loadHugoEditionData = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const state = getState();
  const edition = state.settingsReducer.mainEdition?.name;
  if (!edition) return false;
  const count = await dispatch(loadIssues(buildHugoEditionsUrl(state, edition)));
  const months = selectConfig(state, 'epaper.area.additionalMonths') ?? 0;
  if (count !== 0 || months <= 0) return count !== undefined;
  const url = buildHugoEditionsUrl(state, edition, undefined, undefined, months);
  const olderCount = await dispatch(loadIssues(url));
  log.info(`loadHugoEditionData(): editions-url done: ${url}`);
  return olderCount !== undefined;
};
