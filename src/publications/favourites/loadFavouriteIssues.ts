import { selectServer } from '@/backends/backends';
import { loadIssueDays } from '@/backends/loadIssueDays';
import { selectConfig } from '@/config/accessors/configValue';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { AppThunk } from '@/store/types';

const DAYS_BACK = 50;
const DAYS_AHEAD = 1;

/** Adds the last issues of the favourites to the calendar. False when the server hasn't answered for all. */
export const loadFavouriteIssues =
  (favourites: EditionDefinition[]): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const state = getState();
    // A configured 0 means that nothing is configured. Lists that begin today have nothing ahead.
    const area = selectConfig(state, 'epaper.area');
    const [newest, oldest] = selectServer(state).listsBackFromToday
      ? [0, DAYS_BACK]
      : [-(area?.from || DAYS_AHEAD), area?.to || DAYS_BACK];
    return dispatch(loadIssueDays(favourites, newest, oldest));
  };
