import { dayjs } from '@/foundation/dayjs';
import { daysFromToday, PUBDAY_FORMAT } from '@/foundation/days';
import type { EditionDefinition } from '@/foundation/records/edition';
import { batch } from '@/store/batch';
import { addCalendarData } from '@/store/slices/paperData';
import { addLoadedMonth } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { selectBackend } from './backends';

/** Adds an edition's issues of a month, "YYYY-MM", to the calendar. False when the server doesn't answer. */
export const loadIssueMonth =
  (edition: EditionDefinition, month: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const state = getState();
    const backend = selectBackend(state);
    if (!backend) return true;
    const { loadAllIssueDays } = backend;
    // What holds the issues of all editions need not be asked for again.
    if (loadAllIssueDays && state.session.loadedCalendarMonth.includes(month)) return true;

    const first = `${month}-01`;
    const newest = -daysFromToday(dayjs(first).endOf('month').format(PUBDAY_FORMAT));
    const oldest = -daysFromToday(first);
    const load = loadAllIssueDays ? loadAllIssueDays(newest, oldest) : backend.loadIssueDays([edition], newest, oldest);
    const publicationList = await dispatch(load);
    if (!publicationList) return false;
    batch(() => {
      dispatch(addCalendarData({ publicationList }));
      dispatch(addLoadedMonth(month));
    });
    return true;
  };
