/*
 * Empties the device of editions and brings the store in line with that. Pending load requests go
 * first, then the download stamps and the folders, and the paper data is cleared last. The result
 * rests on a look into the base folder afterwards, not on the deletion calls.
 */
import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import { db } from '@/files/downloadDatabase';
import { deleteAllPubdays } from '@/foundation/folders/deletions';
import { applog } from '@/foundation/log/applog';
import { getPubdayBaseFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { clearPaperData } from '@/store/sharedActions';
import { removeLoadEditionRequest } from '@/store/slices/loadEditionRequest';
import type { AppThunk } from '@/store/types';

const log = applog.extend('DeleteEditionsAfter');

async function isEmpty(folder: string): Promise<boolean> {
  try {
    const left = await documents.list(folder);
    if (left.length > 0) log.error(`not deleted: ${left.join(', ')}`);
    return left.length === 0;
  } catch (error) {
    // A folder that can't be listed counts as not empty, so success is never reported on a guess.
    log.error(`could not look into ${folder}: ${error}`);
    return false;
  }
}

/** Takes every edition off the device, and answers whether nothing is left. */
export const deleteAllEditions = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  log.info('start removing archive...');
  const onShow = selectCurrentEdition(getState());
  // Neither comes back by itself.
  for (const { publicationDay, name } of [...getState().loadEditionRequest.requests, ...(onShow ? [onShow] : [])]) {
    dispatch(removeLoadEditionRequest(publicationDay, name));
  }
  await db.deleteModified().catch(() => {}); // logged there; stamps that stay cost nothing but a check
  await deleteAllPubdays();
  const isGone = await isEmpty(getPubdayBaseFolder());
  // Runs even if files are left; the caller learns of those through the answer.
  dispatch(clearPaperData());
  return isGone;
};
