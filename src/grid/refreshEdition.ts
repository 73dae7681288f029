import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import { batch } from '@/store/batch';
import { setEditionHasToLoad } from '@/store/slices/editionlist';
import { addLoadEditionRequest } from '@/store/slices/loadEditionRequest';
import { setLoadEditions } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';

/** Asks for the issue list and the current issue anew. */
export const refreshEdition = (): AppThunk => (dispatch, getState) => {
  const edition = selectCurrentEdition(getState());
  batch(() => {
    dispatch(setLoadEditions(true));
    if (!edition) return;
    dispatch(setEditionHasToLoad(edition.publicationDay, edition.name, edition.uuid, true));
    dispatch(addLoadEditionRequest(edition));
  });
};
