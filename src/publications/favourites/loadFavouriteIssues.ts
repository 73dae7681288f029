import { loadIssueDays } from '@/backends/loadIssueDays';
import { selectConfig } from '@/config/accessors/configValue';
import { InterfaceType, selectInterface } from '@/config/accessors/interfaceType';
import type { EditionDefinition } from '@/foundation/records/edition';
import { addCalendarData } from '@/store/slices/paperData';
import type { AppThunk } from '@/store/types';

const DAYS_BACK = 50;
const DAYS_AHEAD = 1;

/** Adds the last issues of the favourites to the calendar. */
export const loadFavouriteIssues =
  (favourites: EditionDefinition[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    // A configured 0 means that nothing is configured. The maker's server always knows best how far ahead it is.
    const area = selectConfig(state, 'epaper.area');
    const [newest, oldest] =
      selectInterface(state) === InterfaceType.InterfaceZarn
        ? [0, DAYS_BACK]
        : [-(area?.from || DAYS_AHEAD), area?.to || DAYS_BACK];
    const publicationList = await dispatch(loadIssueDays(favourites, newest, oldest));
    if (publicationList) dispatch(addCalendarData({ publicationList }));
  };
