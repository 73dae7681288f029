import { fetchArticleBookmarkData } from '@/backends/articles/fetchArticleBookmarkData';
import { selectIsBookmarked } from '@/config/accessors/isBookmarked';
import { deleteBookmarks } from '@/foundation/folders/deletions';
import { applog } from '@/foundation/log/applog';
import type { BookmarkEntry } from '@/foundation/records/bookmark';
import type { NetworkStatus } from '@/foundation/records/network';
import { unsetBookmark } from '@/store/slices/bookmarks';
import type { AppThunk } from '@/store/types';
import { findStoredBookmarks, removeBookmarkFiles } from './bookmarkFiles';

const log = applog.extend('bookmarks(actions)');

const arrivalListeners = new Set<(uuid: string) => void>();

/** Tells of each article that has arrived, until the result is called. */
export function onCopyArrival(listener: (uuid: string) => void): () => void {
  arrivalListeners.add(listener);
  return () => void arrivalListeners.delete(listener);
}

/** The server says that the article is gone, and not only that it can't be had. */
const isGone = (httpStatus: number | undefined) => httpStatus === 404 || httpStatus === 410;

const serverOf = ({ href }: BookmarkEntry) => /^https?:\/\/[^/]+/i.exec(href ?? '')?.[0];

/** The bookmark was deleted, or the reader has logged out, while its article was on the way. */
const dropArrival =
  (uuid: string): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    const { bookmarkList } = getState().bookmarks;
    await (bookmarkList.length > 0 ? removeBookmarkFiles(uuid, bookmarkList) : deleteBookmarks());
  };

const fetchOnce = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { bookmarks, settingsReducer } = getState();
  const channel = settingsReducer.mainEdition?.channel;
  if (!channel || !bookmarks.bookmarkList?.length) return;
  const findStored = await findStoredBookmarks();
  const silentServers = new Set<string | undefined>();
  for (const entry of bookmarks.bookmarkList) {
    const { uuid } = entry;
    const isListed = () => selectIsBookmarked(getState(), uuid);
    const { hasArticle, hasAll, needsArticleAnew = false } = await findStored(entry);
    if (hasAll || !isListed() || silentServers.has(serverOf(entry))) continue;
    const result = await dispatch(fetchArticleBookmarkData(entry, channel, needsArticleAnew, true));
    if (!isListed()) await dispatch(dropArrival(uuid));
    else if (!result) log.warn(`bookmark ${uuid} has no article`);
    else if (!('status' in result)) for (const listener of arrivalListeners) listener(uuid);
    else if (result.httpStatus === 0) silentServers.add(serverOf(entry));
    else if (!hasArticle && isGone(result.httpStatus)) {
      log.info(`remove bookmark: ${uuid}`);
      dispatch(unsetBookmark(uuid));
    }
  }
};

let running: Promise<void> | undefined;
let isAskedAgain = false;

/**
 * Fetches the articles and pictures of bookmarks that are not on the device, one after another. A bookmark goes only when
 * its article is gone from the server. What can't be had stays missing until the next call.
 */
export const fetchMissingCopies =
  (network: NetworkStatus | undefined): AppThunk<Promise<void>> =>
  (dispatch) => {
    if (network?.isInternetReachable !== true) return Promise.resolve();
    isAskedAgain = true;
    const work = async () => {
      while (isAskedAgain) {
        isAskedAgain = false;
        await dispatch(fetchOnce());
      }
    };
    running ??= work()
      .catch((error) => log.error(`copies of bookmarks: ${error}`))
      .finally(() => {
        running = undefined;
      });
    return running;
  };
