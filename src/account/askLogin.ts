import { stringToSha256 } from '@/foundation/digest';
import { applog } from '@/foundation/log/applog';
import { encryptPwd, encryptUser } from '@/foundation/log/masks';
import type { JsonRecord } from '@/foundation/records/document';
import { batch } from '@/store/batch';
import {
  setHashedUsername,
  setIsLoggedIn,
  setPassword,
  setPurchaseList,
  setToken,
  setUserData,
  setUsername,
} from '@/store/slices/loginReducer';
import type { AppThunk } from '@/store/types';
import {
  type AccountFailure,
  isRefusal,
  setAccountFailure,
  toAccountFailure,
  toTransportFailure,
} from './accountFailure';
import { getDeviceDescription, sendAccountRequest } from './sendAccountRequest';

const log = applog.extend('account');

export type Credentials = {
  username: string;
  password: string;
  /** The publisher's account for everybody who has none. */
  isShared?: boolean;
};

/** A refusal takes the grants of the account that it is about. */
const fail =
  (failure: AccountFailure, isShared: boolean): AppThunk =>
  (dispatch, getState) =>
    batch(() => {
      dispatch(setAccountFailure(failure));
      // Somebody without an account of their own has tried one, and goes on reading as before.
      if (!isShared && getState().loginReducer.username === '') return;
      dispatch(setIsLoggedIn(false));
      if (!isRefusal(failure)) return;
      dispatch(setPurchaseList([]));
      dispatch(setUserData());
    });

/** Logs in and gives the token, or nothing; the login slice tells why. */
export const askLogin =
  ({ username, password, ...credentials }: Credentials, signal: AbortSignal): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    // What is known of the shared account is cleared while it is being fetched anew.
    const isSharedName = () => username === getState().loginReducer.noAuthData?.abono;
    const isShared = credentials.isShared || isSharedName();
    log.info(`login: ${encryptUser(username)}, ${encryptPwd()}`);
    const hashedUsername = await stringToSha256(username);
    let answer: JsonRecord;
    try {
      const body = { ...getDeviceDescription(getState()), username, password };
      answer = await sendAccountRequest(getState(), { address: 'login', body, signal });
    } catch (error) {
      if (signal.aborted) return undefined;
      log.error(`login failed: ${error}`);
      dispatch(fail(toTransportFailure(error), isShared));
      return undefined;
    }

    const token = answer.access_token;
    if (typeof token !== 'string' || token === '') {
      const failure = toAccountFailure(answer);
      log.error(`login refused: ${failure.code}`);
      dispatch(answer.error_code ? fail(failure, isShared) : setAccountFailure(failure));
      return undefined;
    }
    batch(() => {
      if (!isShared && !isSharedName()) {
        dispatch(setUsername(username));
        dispatch(setPassword(password));
        dispatch(setHashedUsername(hashedUsername));
      }
      dispatch(setToken(token));
      dispatch(setIsLoggedIn(false)); // until the grants of this token are there
    });
    return token;
  };
