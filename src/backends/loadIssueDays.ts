import { daysFromToday } from '@/foundation/days';
import type { EditionDefinition } from '@/foundation/records/edition';
import { addCalendarData } from '@/store/slices/paperData';
import type { AppThunk } from '@/store/types';
import type { LoadedIssueDays } from './backend';
import { selectBackend, selectServer } from './backends';

const addToCalendar =
  ({ publicationList, isComplete }: LoadedIssueDays): AppThunk<boolean> =>
  (dispatch) => {
    if (isComplete || publicationList.length > 0) dispatch(addCalendarData({ publicationList }));
    return isComplete;
  };

/**
 * Adds the issues of some editions to the calendar that came out between two days, given as days back from today. False
 * when the server hasn't answered for all of them, which makes it worth asking again.
 */
export const loadIssueDays =
  (editions: EditionDefinition[], newest: number, oldest: number): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const load = selectBackend(getState())?.loadIssueDays(editions, newest, oldest);
    return load ? dispatch(addToCalendar(await dispatch(load))) : false;
  };

/** The same for an edition between two days "YYYY-MM-DD", with the other editions that come in the same answer. */
export const loadIssuesBetween =
  (edition: EditionDefinition, first: string, last: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const backend = selectBackend(getState());
    if (!backend) return false;
    // Such a server counts back from its own today, which is another one for readers far away.
    const margin = selectServer(getState()).listsBackFromToday ? 1 : 0;
    const newest = -daysFromToday(last) - margin;
    const oldest = -daysFromToday(first) + margin;
    const load = backend.loadAllIssueDays?.(newest, oldest) ?? backend.loadIssueDays([edition], newest, oldest);
    const { publicationList, isComplete } = await dispatch(load);
    const wanted = publicationList.filter(({ pubday }) => pubday >= first && pubday <= last);
    return dispatch(addToCalendar({ publicationList: wanted, isComplete }));
  };
