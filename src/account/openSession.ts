import { selectInterface } from '@/config/accessors/interfaceType';
import { InterfaceType } from '@/config/formats/remoteConfig/interfaceType';
import { getEnvAutoLogin } from '@/foundation/buildValues';
import { locale } from '@/foundation/texts/locale';
import { batch } from '@/store/batch';
import { setCheckPurchaseLoading, setIsLoading } from '@/store/slices/loginReducer';
import type { AppThunk } from '@/store/types';
import { sessionSignal } from './accountCalls';
import { type AccountFailure, INVALID_TOKEN, setAccountFailure } from './accountFailure';
import { askGrants } from './askGrants';
import { askLogin } from './askLogin';
import { chooseSessionKey, type SessionKey } from './chooseSessionKey';
import { endSession } from './endSession';
import { fetchTicket } from './fetchTicket';

/** A server that refuses a token it has just given would otherwise keep the app logging in for ever. */
const MOST_REFUSALS = 2;

const tryKeys =
  (first: SessionKey, signal: AbortSignal): AppThunk<Promise<number>> =>
  async (dispatch, getState) => {
    let refusals = 0;
    for (let key: SessionKey | undefined = first; key; ) {
      let token: string | undefined;
      if ('token' in key) token = key.token;
      else token = await dispatch(askLogin(key, signal));
      if (!token || signal.aborted) break;
      dispatch(setCheckPurchaseLoading(true));
      if ((await dispatch(askGrants(token, signal))) !== 'refused') break;
      refusals += 1;
      if (refusals === MOST_REFUSALS) {
        batch(() => {
          dispatch(endSession());
          dispatch(setAccountFailure({ code: INVALID_TOKEN, message: locale(`globalPurchase.${INVALID_TOKEN}`) }));
        });
        break;
      }
      key = chooseSessionKey(getState().loginReducer, getEnvAutoLogin());
    }
    return refusals;
  };

/** Hugo servers do without tickets: they know the app by a token of its own. */
export const fetchSessionTicket = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (selectInterface(getState()) !== InterfaceType.InterfaceHugo) await dispatch(fetchTicket());
};

/**
 * Logs in where that is needed and learns what the reader may open. An expired token is renewed unseen. Answers with what
 * went wrong.
 */
export const openSession =
  (key: SessionKey): AppThunk<Promise<AccountFailure | undefined>> =>
  async (dispatch, getState) => {
    const signal = sessionSignal();
    dispatch(setIsLoading(true));
    let refusals = 0;
    try {
      refusals = await dispatch(tryKeys(key, signal));
    } finally {
      // The flags of an abandoned call belong to the one that took its place.
      if (!signal.aborted) {
        batch(() => {
          dispatch(setIsLoading(false));
          dispatch(setCheckPurchaseLoading(false));
        });
      }
    }
    const { error, errorCode: code, errorMsg: message } = getState().loginReducer;
    if (refusals > 0) await dispatch(fetchSessionTicket());
    return error ? { code, message } : undefined;
  };
