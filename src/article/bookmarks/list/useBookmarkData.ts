import { hasArticleId } from '@/backends/articles/fetchArticle';
import { _buildBookmarkUri, _getBookmarkImageFolder } from '@/foundation/paths';
import type { ArticleRef } from '@/foundation/records/article';
import type { BookmarkEntry } from '@/foundation/records/bookmark';
import type { NetworkStatus } from '@/foundation/records/network';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { fetchBookmarks } from '../sync/fetchBookmarks';

/** A bookmark as the article reader turns to it; its texts are in its file. */
export type BookmarkRecord = ArticleRef & { fileUri: string; imageFolder: string };

const toRecord = ({ uuid, href, channel, pubday, edition, title }: BookmarkEntry): BookmarkRecord => ({
  uuid,
  href,
  channel,
  pubday,
  edition,
  title,
  // Wherever the entry was made: the folder is that of this device.
  fileUri: _buildBookmarkUri(uuid),
  imageFolder: _getBookmarkImageFolder(),
});

/** All bookmarks, newest first. None waits for its article, which `useBookmarkArticle` reads when it is shown. */
export function useBookmarkData() {
  const dispatch = useAppDispatch();
  const network = useNetInfo();
  const bookmarkList = useAppSelector((state) => state.bookmarks.bookmarkList);
  const isLoading = useAppSelector((state) => state.bookmarks.isBookmarkLoading);
  const records = (Array.isArray(bookmarkList) ? bookmarkList : []).filter(hasArticleId).map(toRecord);
  const refreshBookmarks = (status: NetworkStatus | undefined = network) => void dispatch(fetchBookmarks(status));
  return { records, isLoading, refreshBookmarks };
}
