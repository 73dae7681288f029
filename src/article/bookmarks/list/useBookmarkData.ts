/*
 * Joins the stored bookmark list with the means to refresh it. Gaining focus starts the tidying,
 * while fetching happens only when the caller asks for it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { hasArticleId } from '@/backends/articles/fetchArticle';
import type { NetworkStatus } from '@/foundation/records/network';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { toBookmarkRecord } from '../bookmarkRecord';
import { fetchBookmarks } from '../sync/fetchBookmarks';
import { tidyBookmarks } from '../tidyBookmarks';

/** All bookmarks, newest first. None waits for its article, which `useBookmarkArticle` reads when it is shown. */
export function useBookmarkData() {
  const dispatch = useAppDispatch();
  const network = useNetInfo();
  const bookmarkList = useAppSelector((state) => state.bookmarks.bookmarkList);
  // `useCallback` keeps the effect from running again on each render, and `void` keeps the promise
  // from being returned as a cleanup function.
  useFocusEffect(useCallback(() => void dispatch(tidyBookmarks()), [dispatch]));
  const isLoading = useAppSelector((state) => state.bookmarks.isBookmarkLoading);
  // Anything but an array counts as empty, and entries without a usable id are hidden, not
  // deleted.
  const records = (Array.isArray(bookmarkList) ? bookmarkList : []).filter(hasArticleId).map(toBookmarkRecord);
  const refreshBookmarks = (status: NetworkStatus | undefined = network) => void dispatch(fetchBookmarks(status));
  return { records, isLoading, refreshBookmarks };
}
