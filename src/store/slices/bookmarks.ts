import { applog } from '@/foundation/log/applog';
import type { BookmarkEntry } from '@/foundation/records/bookmark';
import { keepEqual } from '../keepEqual';

const log = applog.extend('bookmarks');

export type BookmarksState = {
  /** Newest first. */
  bookmarkList: BookmarkEntry[];
  /** As last agreed with the account server; 0 is never. */
  version: number;
  /** The list changed here and has to be written to the server. */
  needToWrite: boolean;
  isBookmarkLoading: boolean;
};

const defaults: BookmarksState = { bookmarkList: [], version: 0, needToWrite: false, isBookmarkLoading: false };

export const addBookmark = (value: BookmarkEntry) => ({ type: 'ADD_BOOKMARK', value }) as const;
/** Removes the entry alone; `deleteBookmark` also deletes its files. */
export const unsetBookmark = (uuid: string) => ({ type: 'DELETE_BOOKMARK', value: uuid }) as const;
export const updateBookmarksList = (value: { content?: BookmarkEntry[]; version?: number }) =>
  ({ type: 'SET_BOOKMARK_LIST', value }) as const;
export const updateBookmarkVersion = (value: number) => ({ type: 'UPDATE_BOOKMARK_VERSION', value }) as const;
export const setNeedToWrite = () => ({ type: 'SET_NEED_TO_WRITE' }) as const;
export const setIsLoading = (value: boolean) => ({ type: 'SET_IS_BOOKMARK_LOADING', value }) as const;
export const resetBookmarksList = () => ({ type: 'RESET_BOOKMARK_LIST' }) as const;

export type BookmarksAction = ReturnType<
  | typeof addBookmark
  | typeof unsetBookmark
  | typeof updateBookmarksList
  | typeof updateBookmarkVersion
  | typeof setNeedToWrite
  | typeof setIsLoading
  | typeof resetBookmarksList
>;

export function bookmarks(state = defaults, action: BookmarksAction): BookmarksState {
  switch (action.type) {
    case 'ADD_BOOKMARK': {
      const list = listOf(state);
      return list.some(({ uuid }) => uuid === action.value.uuid)
        ? state
        : { ...state, bookmarkList: [action.value, ...list], needToWrite: true };
    }
    case 'DELETE_BOOKMARK': {
      const list = listOf(state);
      const bookmarkList = list.filter(({ uuid }) => uuid !== action.value);
      return keepEqual(state, {
        ...state,
        bookmarkList: bookmarkList.length === list.length ? list : bookmarkList,
        needToWrite: true,
      });
    }
    case 'SET_BOOKMARK_LIST': {
      const version = action.value.version || 0;
      return version === state.version
        ? state
        : { ...state, bookmarkList: action.value.content ?? [], version, needToWrite: false };
    }
    case 'UPDATE_BOOKMARK_VERSION':
      return keepEqual(state, { ...state, version: action.value, needToWrite: false });
    case 'SET_NEED_TO_WRITE':
      return keepEqual(state, { ...state, needToWrite: true });
    case 'SET_IS_BOOKMARK_LOADING':
      log.info(`isBookmarkLoading: ${action.value}`);
      return keepEqual(state, { ...state, isBookmarkLoading: action.value });
    case 'RESET_BOOKMARK_LIST':
      return keepEqual(state, defaults);
    default:
      return state;
  }
}

const listOf = ({ bookmarkList }: BookmarksState): BookmarkEntry[] => (Array.isArray(bookmarkList) ? bookmarkList : []);
