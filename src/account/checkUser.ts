import { batch } from '@/store/batch';
import { setIsLoading, setIsLoggedIn } from '@/store/slices/loginReducer';
import type { AppThunk } from '@/store/types';
import { setAccountFailure } from './accountFailure';
import { openSession } from './openSession';

/** Logs a reader in. The login slice holds the outcome. */
export const checkUser =
  (username: string, password: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!username || !password) {
      batch(() => {
        dispatch(setAccountFailure());
        dispatch(setIsLoggedIn(false));
        dispatch(setIsLoading(false));
      });
    } else if (!getState().loginReducer.isLoading) await dispatch(openSession({ username, password }));
  };
