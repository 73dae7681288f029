import { loadIssueDays } from '@/backends/loadIssueDays';
import type { EditionDefinition } from '@/foundation/records/edition';
import { addCalendarData } from '@/store/slices/paperData';
import type { AppThunk } from '@/store/types';

/**
 * Adds the issues between two days to the calendar, given as days from today in either order. False when the server
 * doesn't answer.
 */
export const loadPeriod =
  (editions: EditionDefinition[], begin: number, end: number): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const publicationList = await dispatch(loadIssueDays(editions, -Math.max(begin, end), -Math.min(begin, end)));
    if (!publicationList) return false;
    dispatch(addCalendarData({ publicationList }));
    return true;
  };
