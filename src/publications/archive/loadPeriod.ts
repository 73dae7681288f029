import { loadIssueDays } from '@/backends/loadIssueDays';
import type { EditionDefinition } from '@/foundation/records/edition';
import { addCalendarData } from '@/store/slices/paperData';
import type { AppThunk } from '@/store/types';

/** Adds the issues between two days to the calendar, given as days from today in either order. */
export const loadPeriod =
  (editions: EditionDefinition[], begin: number, end: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const publicationList = await dispatch(loadIssueDays(editions, -Math.max(begin, end), -Math.min(begin, end)));
    if (publicationList) dispatch(addCalendarData({ publicationList }));
  };
