import { sessionSignal } from '@/account/accountCalls';
import { connectAsSubscriber } from '@/account/connectAsSubscriber';
import { getIsSubscriber } from '@/account/loggedIn';
import { selectConfig } from '@/config/accessors/configValue';
import { stringToSha256 } from '@/foundation/digest';
import { applog } from '@/foundation/log/applog';
import { createQueue } from '@/platform/downloads/createQueue';
import { batch } from '@/store/batch';
import {
  setIsLoading,
  setNeedToWrite,
  startBookmarkSync,
  updateBookmarksList,
  updateBookmarkVersion,
} from '@/store/slices/bookmarks';
import { setIsLoggedIn, setToken } from '@/store/slices/loginReducer';
import type { AppThunk, RootState } from '@/store/types';
import { askBookmarkServer, type BookmarkReply } from './askBookmarkServer';
import { mergeBookmarks, readServerList } from './mergeBookmarks';

const log = applog.extend('bookmarks(actions)');

/** One conversation with the account server at a time: an answer must not meet a list that has moved on. */
const inTurn = createQueue(1);

type Outcome = BookmarkReply['outcome'] | 'impossible';

type Talk = {
  /** Digest of the account's name. */
  account: string;
  signal: AbortSignal;
  /** False as soon as the reader has logged out or changed the account: late answers count for nothing. */
  isCurrent: () => boolean;
};

const selectAccountName = ({ loginReducer: { username, userData } }: RootState) => username || userData?.username || '';

/** The shared account of readers without an own one keeps no list for them. */
function canRead(state: RootState): boolean {
  const { loginReducer } = state;
  // Whether it is the shared one isn't known while the app asks for it anew.
  const isAccountKnown = loginReducer.username !== '' || loginReducer.noAuthData !== undefined;
  if (!selectConfig(state, 'globalPurchase.readBookmarks')) {
    log.info('no readBookmarks setting available.');
    return false;
  }
  return isAccountKnown && Boolean(loginReducer.token) && getIsSubscriber(loginReducer);
}

function canWrite(state: RootState): boolean {
  const { isloggedin, token } = state.loginReducer;
  if (selectConfig(state, 'globalPurchase.writeBookmarks')) return isloggedin && Boolean(token);
  log.info('no writeBookmarks setting available.');
  return false;
}

const readList =
  ({ account, signal, isCurrent }: Talk): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    if (!canRead(getState())) return 'impossible';
    const reply = await askBookmarkServer(getState(), { ending: `?${Date.now()}`, signal });
    if (reply.outcome !== 'done' || !isCurrent()) return reply.outcome;
    try {
      const { entries, isPruned } = readServerList(reply.answer.content);
      const version = Number(reply.answer.version) || 0;
      const { bookmarkList, unsentChanges, version: known } = getState().bookmarks;
      batch(() => {
        if (version) {
          dispatch(updateBookmarksList({ version, ...mergeBookmarks(entries, bookmarkList, unsentChanges) }));
        } else if (known) {
          // The server has lost its list, or never had one. That takes no bookmark from the reader.
          dispatch(startBookmarkSync(account));
        }
        if (isPruned) dispatch(setNeedToWrite());
      });
      log.info('fetching bookmarks finished!!!!!');
      return 'done';
    } catch (error) {
      log.error(`error in reading bookmarks: ${error}`);
      return 'failed';
    }
  };

const writeList =
  ({ signal, isCurrent }: Talk): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    if (!canWrite(getState())) return 'impossible';
    const { bookmarkList, version, unsentChanges: sent } = getState().bookmarks;
    const next = (version || 0) + 1;
    const reply = await askBookmarkServer(getState(), {
      ending: `/${next}`,
      body: JSON.stringify(bookmarkList),
      signal,
    });
    if (reply.outcome !== 'done' || !isCurrent()) return reply.outcome;
    const changes = Object.entries(getState().bookmarks.unsentChanges);
    dispatch(
      updateBookmarkVersion(next, Object.fromEntries(changes.filter(([uuid, change]) => sent[uuid] !== change))),
    );
    log.info('writeBookmarks done.');
    return 'done';
  };

/** The session whose token was renewed because the bookmarks were refused with it. */
let renewedSession: AbortSignal | undefined;

/** Logs in again, but not for ever: a server may refuse every token. */
const renewToken =
  ({ signal }: Talk, refused: string): AppThunk =>
  (dispatch, getState) => {
    log.warn('the token was invalidated');
    if (renewedSession === signal || getState().loginReducer.token !== refused) return;
    renewedSession = signal;
    batch(() => {
      dispatch(setToken(''));
      dispatch(setIsLoggedIn(false));
      dispatch(setIsLoading(false));
    });
    void dispatch(connectAsSubscriber());
  };

type Step = 'read' | 'write';

const talk =
  (first: Step): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const name = selectAccountName(getState());
    const signal = sessionSignal();
    const isCurrent = () => !signal.aborted && selectAccountName(getState()) === name;
    const account = await stringToSha256(name);
    const partner = { account, signal, isCurrent };

    let step: Step | undefined = first;
    if (isCurrent() && getState().loginReducer.isloggedin && getState().bookmarks.account !== account) {
      dispatch(startBookmarkSync(account));
    }
    // A list that nobody has read yet would be lost to the next write.
    if (!getState().bookmarks.version) step = 'read';
    let refusedVersion: number | undefined;
    while (step && isCurrent()) {
      const { version } = getState().bookmarks;
      const { token } = getState().loginReducer;
      const outcome: Outcome = await dispatch(step === 'read' ? readList(partner) : writeList(partner));
      if (!isCurrent()) return;
      if (outcome === 'done') renewedSession = undefined;
      if (outcome === 'invalidToken') dispatch(renewToken(partner, token));
      if (outcome === 'outOfSync') {
        log.error('writeBookmarks: bookmarks out of sync');
        refusedVersion = version;
        step = 'read';
        continue;
      }
      // Without a newer list the server would refuse the next write as well.
      const { needToWrite, version: agreed } = getState().bookmarks;
      const mayWrite: boolean = outcome === 'done' || (outcome === 'impossible' && step === 'read');
      step = mayWrite && needToWrite && agreed !== refusedVersion ? 'write' : undefined;
    }
  };

/** Reads the account's list, or writes it when it has changed here, and goes on until both sides agree. */
export const syncBookmarks =
  (first: Step): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurn(async () => {
      // An earlier turn may have written it.
      if (first === 'read' || getState().bookmarks.needToWrite) await dispatch(talk(first));
    });
