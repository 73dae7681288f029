import { hasArticleId } from '@/backends/articles/fetchArticle';
import { selectIsBookmarked } from '@/config/accessors/isBookmarked';
import { buildBookmarkUri } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import type { BookmarkEntry } from '@/foundation/records/bookmark';
import { createQueue } from '@/platform/downloads/createQueue';
import { addBookmark, unsetBookmark } from '@/store/slices/bookmarks';
import type { AppThunk } from '@/store/types';
import { copyBookmarkFiles, removeBookmarkFiles } from './files/bookmarkFiles';

const log = applog.extend('bookmarks(actions)');

/** One change after the other: deleting must not take the files of a bookmark that was set again at once. */
export const inTurn = createQueue(1);

const add =
  (entry: BookmarkEntry): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { uuid } = entry;
    if (!hasArticleId(entry)) return log.error(`"${uuid}" can't be bookmarked`);
    await copyBookmarkFiles(entry);
    dispatch(addBookmark({ ...entry, fileUri: await buildBookmarkUri(uuid) }));
  };

const remove =
  (uuid: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(unsetBookmark(uuid));
    await removeBookmarkFiles(uuid, getState().bookmarks.bookmarkList);
  };

/** Saves an article. Its file and pictures are copied when the entry names them, and fetched later otherwise. */
export const setBookmark =
  (entry: BookmarkEntry): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn(() => dispatch(add(entry)));

/** Forgets an article, with its files. */
export const deleteBookmark =
  (uuid: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn(() => dispatch(remove(uuid)));

export const toggleBookmark =
  (entry: BookmarkEntry): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurn(() => {
      log.info('toggleBookmark');
      return dispatch(selectIsBookmarked(getState(), entry.uuid) ? remove(entry.uuid) : add(entry));
    });
