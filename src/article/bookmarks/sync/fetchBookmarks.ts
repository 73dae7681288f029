import { applog } from '@/foundation/log/applog';
import type { NetworkStatus } from '@/foundation/records/network';
import { setIsLoading } from '@/store/slices/bookmarks';
import type { AppThunk } from '@/store/types';
import { fetchMissingCopies } from '../files/fetchMissingCopies';
import { syncBookmarks } from './syncBookmarks';

const log = applog.extend('bookmarks(actions)');

/** The latest read: an earlier one, from before a logout, leaves the loading sign alone. */
let latest: object | undefined;

/** Brings the list into line with the account's, then fetches the articles that are missing on the device. */
export const fetchBookmarks =
  (network?: NetworkStatus): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { settingsReducer, bookmarks } = getState();
    if (!settingsReducer.mainEdition?.channel) return log.info('channel still undefined');
    if (bookmarks.isBookmarkLoading) return log.info('already loading ...');
    const read = {};
    latest = read;
    dispatch(setIsLoading(true));
    try {
      if (network?.isInternetReachable !== false) await dispatch(syncBookmarks('read'));
    } finally {
      if (latest === read) dispatch(setIsLoading(false));
    }
    await dispatch(fetchMissingCopies(network));
  };

/** Sends the changed list to the account server. */
export const writeBookmarks = (): AppThunk<Promise<void>> => syncBookmarks('write');
