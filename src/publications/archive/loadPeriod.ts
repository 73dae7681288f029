import { loadIssueDays } from '@/backends/loadIssueDays';
import type { EditionDefinition } from '@/foundation/records/edition';
import type { AppThunk } from '@/store/types';

/**
 * Adds the issues between two days to the calendar, given as days from today in either order. False when the server
 * hasn't answered for all of them.
 */
export const loadPeriod =
  (editions: EditionDefinition[], begin: number, end: number): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    dispatch(loadIssueDays(editions, -Math.max(begin, end), -Math.min(begin, end)));
