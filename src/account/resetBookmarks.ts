/*
 * Empties the bookmark list in the store, then awaits deleteBookmarks; a failed deletion is only
 * logged, so the promise still resolves and the list stays empty.
 */
import { deleteBookmarks } from '@/foundation/folders/deletions';
import { applog } from '@/foundation/log/applog';
import { resetBookmarksList } from '@/store/slices/bookmarks';
import type { AppThunk } from '@/store/types';

const log = applog.extend('bookmarks(actions)');

/** Removes every bookmark with the article copy behind it. */
export const resetBookmarks = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(resetBookmarksList());
  try {
    await deleteBookmarks();
  } catch (error) {
    log.error(`bookmarks not deleted: ${error}`);
  }
};
