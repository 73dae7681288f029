import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import { batch } from '@/store/batch';
import { setEditionHasToLoad } from '@/store/slices/editionlist';
import { addLoadEditionRequest, isEditionRemoved } from '@/store/slices/loadEditionRequest';
import { setLoadEditions } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';

/** Asks for the issue list and the current issue anew. One that the reader has removed stays away. */
export const refreshEdition = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const edition = selectCurrentEdition(state);
  batch(() => {
    dispatch(setLoadEditions(true));
    if (!edition || isEditionRemoved(state.loadEditionRequest, edition)) return;
    dispatch(setEditionHasToLoad(edition.publicationDay, edition.name, edition.uuid, true));
    dispatch(addLoadEditionRequest(edition));
  });
};
