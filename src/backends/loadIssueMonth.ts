import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import type { EditionDefinition } from '@/foundation/records/edition';
import { addLoadedMonth } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { selectBackend } from './backends';
import { loadIssuesBetween } from './loadIssueDays';

/** Adds an edition's issues of a month, "YYYY-MM", to the calendar. False when the server doesn't answer. */
export const loadIssueMonth =
  (edition: EditionDefinition, month: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const state = getState();
    const backend = selectBackend(state);
    if (!backend) return true;
    // What holds the issues of all editions need not be asked for again.
    if (backend.loadAllIssueDays && state.session.loadedCalendarMonth.includes(month)) return true;

    const first = `${month}-01`;
    const last = dayjs(first).endOf('month').format(PUBDAY_FORMAT);
    const isAnswered = await dispatch(loadIssuesBetween(edition, first, last));
    if (isAnswered) dispatch(addLoadedMonth(month));
    return isAnswered;
  };
