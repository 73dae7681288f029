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
import { setAccountFailure, toAccountFailure, toTransportFailure } from './accountFailure';
import { getDeviceDescription, sendAccountRequest } from './sendAccountRequest';

const log = applog.extend('account');

export type Credentials = { username: string; password: string };

/** Logs in and gives the token, or nothing; the login slice tells why. */
export const askLogin =
  ({ username, password }: Credentials, signal: AbortSignal): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    log.info(`login: ${encryptUser(username)}, ${encryptPwd()}`);
    const hashedUsername = await stringToSha256(username);
    let answer: JsonRecord;
    try {
      const body = { ...getDeviceDescription(getState()), username, password };
      answer = await sendAccountRequest(getState(), { address: 'login', body, signal });
    } catch (error) {
      if (signal.aborted) return undefined;
      log.error(`login failed: ${error}`);
      batch(() => {
        dispatch(setAccountFailure(toTransportFailure(error)));
        dispatch(setIsLoggedIn(false));
      });
      return undefined;
    }

    const token = answer.access_token;
    if (typeof token !== 'string' || token === '') {
      const failure = toAccountFailure(answer);
      log.error(`login refused: ${failure.code}`);
      batch(() => {
        dispatch(setAccountFailure(failure));
        if (!answer.error_code) return;
        dispatch(setIsLoggedIn(false));
        dispatch(setPurchaseList([]));
        dispatch(setUserData());
      });
      return undefined;
    }
    batch(() => {
      if (username !== getState().loginReducer.noAuthData?.abono) {
        dispatch(setUsername(username));
        dispatch(setPassword(password));
        dispatch(setHashedUsername(hashedUsername));
      }
      dispatch(setToken(token));
      dispatch(setIsLoggedIn(false)); // until the grants of this token are there
    });
    return token;
  };
