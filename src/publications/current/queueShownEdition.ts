import type { IssuedEdition } from '@/foundation/records/edition';
import { addLoadEditionRequest, isEditionRemoved } from '@/store/slices/loadEditionRequest';
import type { AppThunk } from '@/store/types';

/** Has the edition loaded that a cell shows, unless the reader has removed it. */
export const queueShownEdition =
  (edition: IssuedEdition): AppThunk =>
  (dispatch, getState) => {
    const { session, loadEditionRequest } = getState();
    // A link to a supplement goes first.
    if (session.supplementDeepLink || isEditionRemoved(loadEditionRequest, edition)) return;
    dispatch(addLoadEditionRequest(edition));
  };
