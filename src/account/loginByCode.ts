/*
 * Trades the code that a sign-on page returned for a token, opens a session with it and then
 * renews the e-paper ticket. Other account calls are abandoned first. The former login stays in
 * the store until a usable token has arrived, so a failed exchange doesn't wipe it.
 */
import { applog } from '@/foundation/log/applog';
import type { JsonRecord } from '@/foundation/records/document';
import { batch } from '@/store/batch';
import {
  setCheckPurchaseLoading,
  setCode,
  setHashedUsername,
  setIsLoading,
  setIsLoggedIn,
  setPassword,
  setToken,
  setUsername,
} from '@/store/slices/loginReducer';
import type { AppThunk } from '@/store/types';
import { abandonAccountCalls, sessionSignal } from './accountCalls';
import { type AccountFailure, setAccountFailure, toAccountFailure, toTransportFailure } from './accountFailure';
import { fetchSessionTicket, openSession } from './openSession';
import { getDeviceDescription, sendAccountRequest } from './sendAccountRequest';

const log = applog.extend('account');

/**
 * Failure and end of loading go out as one batch, so nobody sees the call as ended without its
 * reason.
 */
const fail =
  (failure: AccountFailure): AppThunk =>
  (dispatch) => {
    log.error(`sign-on failed: ${failure.code}`);
    batch(() => {
      dispatch(setAccountFailure(failure));
      dispatch(setIsLoading(false));
    });
  };

const exchange =
  (code: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Taken after loginByCode has abandoned the older calls, so it stands for this sign-on.
    const signal = sessionSignal();
    batch(() => {
      dispatch(setIsLoading(true));
      dispatch(setCheckPurchaseLoading(false)); // a check that was abandoned can't do it
      dispatch(setCode()); // at once, so that nobody sends it a second time
    });
    let answer: JsonRecord;
    try {
      const { appid, application } = getDeviceDescription(getState());
      const body = { code, code_verifier: `${appid}${appid}`, application, appid };
      answer = await sendAccountRequest(getState(), { address: 'loginWithCode', body, retries: 0, signal });
    } catch (error) {
      // After an abort the loading flag may already belong to a newer call, so nothing is reported
      // or reset.
      if (!signal.aborted) dispatch(fail(toTransportFailure(error)));
      return;
    }
    const token = answer.access_token;
    // An answer without a usable token counts as a refusal, even if the request itself went
    // through.
    if (typeof token !== 'string' || token === '') {
      dispatch(fail(toAccountFailure(answer)));
      return;
    }
    batch(() => {
      dispatch(setUsername(''));
      dispatch(setPassword(''));
      dispatch(setHashedUsername());
      dispatch(setToken(token));
      dispatch(setIsLoggedIn(false)); // until the grants of this token are there
    });
    await dispatch(openSession({ token }));
  };

/** Exchanges the code of the sign-on page for a session. What runs in the background gives way to the reader. */
export const loginByCode = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { code } = getState().loginReducer;
  // Checked before anything is abandoned: without a code the running calls go on undisturbed.
  if (!code) return;
  abandonAccountCalls();
  await dispatch(exchange(code));
  // Also reached after a failed exchange, which reports its failure to the store instead of
  // throwing.
  await dispatch(fetchSessionTicket());
};
