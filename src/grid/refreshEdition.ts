/*
 * Marks the issue list for loading and then, unless there is no current issue or it was removed,
 * marks that issue and may add a request for it.
 */
import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import { batch } from '@/store/batch';
import { setEditionHasToLoad } from '@/store/slices/editionlist';
import { addLoadEditionRequest, isEditionRemoved, isOtherEditionFirst } from '@/store/slices/loadEditionRequest';
import { setLoadEditions } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';

/** Asks for the issue list and the current issue anew. One that the reader has removed stays away. */
export const refreshEdition = (): AppThunk => (dispatch, getState) => {
  // Read before the first dispatch, so the checks below judge the state as it was before the
  // refresh.
  const state = getState();
  const edition = selectCurrentEdition(state);
  const { loadEditionRequest } = state;
  batch(() => {
    dispatch(setLoadEditions(true));
    if (!edition || isEditionRemoved(loadEditionRequest, edition)) return;
    dispatch(setEditionHasToLoad(edition.publicationDay, edition.name, edition.uuid, true));
    // Where `isOtherEditionFirst` holds, the issue is only marked and no request is added.
    if (!isOtherEditionFirst(loadEditionRequest, edition)) dispatch(addLoadEditionRequest(edition, false));
  });
};
