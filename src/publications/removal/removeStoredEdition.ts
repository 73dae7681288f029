import { forgetEdition } from '@/download/forgetEdition';
import { db } from '@/files/downloadDatabase';
import { deletePubdayEdition } from '@/foundation/folders/deletions';
import { removeLoadEditionRequest } from '@/store/slices/loadEditionRequest';
import type { AppThunk } from '@/store/types';

/** Takes an edition off the device. It comes back when the reader opens it. */
export const removeStoredEdition =
  (pubday: string, edition: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(removeLoadEditionRequest(pubday, edition));
    await deletePubdayEdition(pubday, edition);
    db.deleteModifiedByPubdays([pubday]).catch(() => {}); // logged there; stamps that stay cost nothing but a check
    // Only now: the tile looks for the markers as soon as the edition's state is gone.
    dispatch(forgetEdition(pubday, edition));
  };
