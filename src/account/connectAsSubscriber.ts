import { getEnvAutoLogin } from '@/foundation/buildValues';
import type { AppThunk, RootState } from '@/store/types';
import { sessionSignal } from './accountCalls';
import { chooseSessionKey, type SessionKey } from './chooseSessionKey';
import { endSession } from './endSession';
import { fetchSessionTicket, openSession } from './openSession';

const selectKey = ({ loginReducer }: RootState) =>
  loginReducer.isLoading ? undefined : chooseSessionKey(loginReducer, getEnvAutoLogin());

/** The secure storage can lose what it holds, while everything else stays. */
const hasLostKeys = ({ loginReducer: { isLoading, isloggedin, password, token, userData } }: RootState): boolean =>
  isloggedin && !isLoading && !password && !token && !userData?.token;

/** The publisher has taken the shared account back, or changed it, since a login with it began. */
function isWithdrawn({ loginReducer: { noAuthData } }: RootState, key: SessionKey): boolean {
  if (!('isShared' in key) || !key.isShared || !noAuthData) return false;
  return !noAuthData.noauth || noAuthData.abono !== key.username;
}

/** Takes the reader's session up again and renews the ticket of the e-paper server. */
export const connectAsSubscriber = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Nothing could ever check such a login again, or end it.
  if (hasLostKeys(getState())) dispatch(endSession());
  for (let key = selectKey(getState()); key; key = selectKey(getState())) {
    const signal = sessionSignal();
    await dispatch(openSession(key));
    if (signal.aborted || !isWithdrawn(getState(), key)) break;
    dispatch(endSession());
  }
  await dispatch(fetchSessionTicket());
};
