import { applog } from '@/foundation/log/applog';
import type { BookmarkEntry } from '@/foundation/records/bookmark';
import { keepEqual } from '../keepEqual';

const log = applog.extend('bookmarks');

/** By uuid, what was done to bookmarks on this device. */
export type BookmarkChanges = Record<string, 'added' | 'deleted'>;

export type BookmarksState = {
  /** Newest first. */
  bookmarkList: BookmarkEntry[];
  /** As last agreed with the account server; 0 is never. */
  version: number;
  /** The list changed here and has to be written to the server. */
  needToWrite: boolean;
  isBookmarkLoading: boolean;
  /** Since the last list on which this device and the server agreed. */
  unsentChanges: BookmarkChanges;
  /** Digest of the account's name with which that was; empty before the first one. */
  account: string;
};

const noChanges: BookmarkChanges = {};

const defaults: BookmarksState = {
  bookmarkList: [],
  version: 0,
  needToWrite: false,
  isBookmarkLoading: false,
  unsentChanges: noChanges,
  account: '',
};

export const addBookmark = (value: BookmarkEntry) => ({ type: 'ADD_BOOKMARK', value }) as const;
/** For an entry that was saved without its day. */
export const setBookmarkIssue = (uuid: string, issue: Pick<BookmarkEntry, 'pubday' | 'edition'>) =>
  ({ type: 'SET_BOOKMARK_ISSUE', value: { uuid, issue } }) as const;
/** Removes the entry alone; `deleteBookmark` also deletes its files. */
export const unsetBookmark = (uuid: string) => ({ type: 'DELETE_BOOKMARK', value: uuid }) as const;
/** The server's list; `unsentChanges` are those in it that the server doesn't know yet. */
export const updateBookmarksList = (value: {
  content?: BookmarkEntry[];
  version?: number;
  unsentChanges?: BookmarkChanges;
}) => ({ type: 'SET_BOOKMARK_LIST', value }) as const;
/** The server has taken the list; `unsentChanges` are those made in the meantime. */
export const updateBookmarkVersion = (value: number, unsentChanges = noChanges) =>
  ({ type: 'UPDATE_BOOKMARK_VERSION', value, unsentChanges }) as const;
/** The device and this account have not agreed on a list yet: all bookmarks are additions to whatever the account has. */
export const startBookmarkSync = (account: string) => ({ type: 'START_BOOKMARK_SYNC', value: account }) as const;
export const setNeedToWrite = () => ({ type: 'SET_NEED_TO_WRITE' }) as const;
export const setIsLoading = (value: boolean) => ({ type: 'SET_IS_BOOKMARK_LOADING', value }) as const;
export const resetBookmarksList = () => ({ type: 'RESET_BOOKMARK_LIST' }) as const;

export type BookmarksAction = ReturnType<
  | typeof addBookmark
  | typeof setBookmarkIssue
  | typeof unsetBookmark
  | typeof updateBookmarksList
  | typeof updateBookmarkVersion
  | typeof startBookmarkSync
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
        : {
            ...state,
            bookmarkList: [action.value, ...list],
            needToWrite: true,
            unsentChanges: { ...state.unsentChanges, [action.value.uuid]: 'added' },
          };
    }
    case 'SET_BOOKMARK_ISSUE': {
      const { uuid, issue } = action.value;
      const bookmarkList = listOf(state).map((entry) => (entry.uuid === uuid ? { ...entry, ...issue } : entry));
      return { ...state, bookmarkList, needToWrite: true };
    }
    case 'DELETE_BOOKMARK': {
      const list = listOf(state);
      const bookmarkList = list.filter(({ uuid }) => uuid !== action.value);
      return keepEqual(state, {
        ...state,
        bookmarkList: bookmarkList.length === list.length ? list : bookmarkList,
        needToWrite: true,
        unsentChanges: keepEqual(state.unsentChanges, { ...state.unsentChanges, [action.value]: 'deleted' }),
      });
    }
    case 'SET_BOOKMARK_LIST': {
      const { version = 0, content = [], unsentChanges = noChanges } = action.value;
      return version === state.version
        ? state
        : { ...state, bookmarkList: content, version, unsentChanges, needToWrite: hasChanges(unsentChanges) };
    }
    case 'UPDATE_BOOKMARK_VERSION': {
      const { value: version, unsentChanges } = action;
      return keepEqual(state, { ...state, version, unsentChanges, needToWrite: hasChanges(unsentChanges) });
    }
    case 'START_BOOKMARK_SYNC': {
      const unsentChanges: BookmarkChanges = Object.fromEntries(listOf(state).map(({ uuid }) => [uuid, 'added']));
      return { ...state, account: action.value, version: 0, unsentChanges, needToWrite: hasChanges(unsentChanges) };
    }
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

const hasChanges = (changes: BookmarkChanges) => Object.keys(changes).length > 0;

const listOf = ({ bookmarkList }: BookmarksState): BookmarkEntry[] => (Array.isArray(bookmarkList) ? bookmarkList : []);
