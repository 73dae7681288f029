import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { applog } from '@/foundation/log/applog';
import { batch } from '@/store/batch';
import { mergeIssueDays } from '@/store/slices/mergeIssueDays';
import { calendarToExtend, setCalendarData } from '@/store/slices/paperData';
import { setIsEditionsLoading, setLoadEditions } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { loadfCMSEditions } from './loadfCMSEditions';

const log = applog.extend('fcms');

/** Loads the latest issues of the main edition. One load runs at a time. False when the server doesn't answer. */
export const loadfCMSEditionData =
  (online: boolean | null | undefined): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const state = getState();
    if (state.session.isEditionsLoading) {
      log.info('loadEditionData(): already loading ...');
      return false;
    }
    if (online !== true) return false;
    dispatch(setIsEditionsLoading(true));
    const { mainEdition } = state.settingsReducer;
    const { timeout, appName } = selectRequestSettings(state);
    const { publicationList, isComplete } = await loadfCMSEditions(
      mainEdition ? [mainEdition] : [],
      -(selectConfig(state, 'epaper.preselectedPublication') || 6),
      1,
      timeout,
      selectConfig(state, 'epaper.servername') ?? '',
      appName,
    );
    batch(() => {
      dispatch(setIsEditionsLoading(false));
      if (isComplete) {
        // The answer is about one edition: those of the same days that other screens have loaded stay.
        dispatch(setCalendarData(mergeIssueDays(calendarToExtend(getState().paperData), publicationList)));
      }
      dispatch(setLoadEditions(false));
    });
    return isComplete;
  };
