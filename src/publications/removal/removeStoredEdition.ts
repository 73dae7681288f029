import { forgetEdition } from '@/download/forgetEdition';
import { db } from '@/files/downloadDatabase';
import { deletePubdayEdition } from '@/foundation/folders/deletions';
import { getPubdayBaseFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { removeLoadEditionRequest } from '@/store/slices/loadEditionRequest';
import type { AppThunk } from '@/store/types';

/** Takes an edition off the device. It comes back when the reader opens it. */
export const removeStoredEdition =
  (pubday: string, edition: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(removeLoadEditionRequest(pubday, edition));
    await deletePubdayEdition(pubday, edition);
    // By their stamps, the day's other editions learn of corrected pages.
    if ((await documents.list(getPubdayBaseFolder() + pubday)).length === 0) {
      db.deleteModifiedByPubdays([pubday]).catch(() => {}); // logged there; stamps that stay cost nothing but a check
    }
    // Only now: the tile looks for the markers as soon as the edition's state is gone.
    dispatch(forgetEdition(pubday, edition));
  };
