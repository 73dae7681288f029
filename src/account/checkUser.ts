import { batch } from '@/store/batch';
import { setIsLoading, setIsLoggedIn } from '@/store/slices/loginReducer';
import type { AppThunk } from '@/store/types';
import { type AccountFailure, setAccountFailure } from './accountFailure';
import { openSession } from './openSession';

/** Logs a reader in. The login slice holds the outcome, and a failure is the answer too. */
export const checkUser =
  (username: string, password: string): AppThunk<Promise<AccountFailure | undefined>> =>
  async (dispatch, getState) => {
    if (!username || !password) {
      batch(() => {
        dispatch(setAccountFailure());
        dispatch(setIsLoggedIn(false));
        dispatch(setIsLoading(false));
      });
      return undefined;
    }
    return getState().loginReducer.isLoading ? undefined : dispatch(openSession({ username, password }));
  };
