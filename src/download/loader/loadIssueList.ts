import { loadEditionData } from '@/backends/loadEditionData';
import { batch } from '@/store/batch';
import { setListRequest, setLoadEditions } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';

/** Loads the issue list that somebody asked for, and notes how that went. */
export const loadIssueList = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const edition = getState().settingsReducer.mainEdition?.name;
  batch(() => {
    dispatch(setLoadEditions(false));
    dispatch(setListRequest({ edition, state: 'running' }));
  });
  const isAnswered = await dispatch(loadEditionData(true));
  // Meanwhile the list of another edition may be on its way.
  if (getState().session.listRequest?.edition !== edition) return;
  dispatch(setListRequest({ edition, state: isAnswered ? 'answered' : 'failed' }));
};
