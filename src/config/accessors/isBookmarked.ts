/*
 * Answers whether a uuid is bookmarked from a set that all callers share, rebuilt only when
 * `bookmarkList` is another object.
 */
import { createSelector } from '@reduxjs/toolkit';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';

/**
 * Anything but an array counts as no bookmarks.
 */
const selectBookmarkedUuids = createSelector(
  [(state: RootState) => state.bookmarks.bookmarkList],
  (list) => new Set(Array.isArray(list) ? list.map(({ uuid }) => uuid) : []),
);

export const selectIsBookmarked = (state: RootState, uuid: string | undefined): boolean =>
  uuid !== undefined && selectBookmarkedUuids(state).has(uuid);

export const useIsBookmarked = (uuid: string | undefined): boolean =>
  useAppSelector((state) => selectIsBookmarked(state, uuid));
