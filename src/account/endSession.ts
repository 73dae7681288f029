/*
 * Puts the login state back to nobody being logged in, as one batch. The e-paper ticket, a pending
 * sign-on code and the facts about anonymous access are left to the callers.
 */
import { batch } from '@/store/batch';
import {
  setCheckPurchaseLoading,
  setHashedUsername,
  setIsLoading,
  setIsLoggedIn,
  setPassword,
  setPurchaseList,
  setToken,
  setUserData,
  setUsername,
} from '@/store/slices/loginReducer';
import type { AppThunk } from '@/store/types';
import { abandonAccountCalls } from './accountCalls';
import { setAccountFailure } from './accountFailure';

/** Forgets who reads and what they may open. What the reader has collected stays. */
export const endSession = (): AppThunk => (dispatch) => {
  abandonAccountCalls();
  batch(() => {
    dispatch(setAccountFailure());
    dispatch(setUsername(''));
    dispatch(setHashedUsername());
    dispatch(setPassword(''));
    dispatch(setToken(''));
    dispatch(setIsLoggedIn(false));
    dispatch(setPurchaseList([]));
    dispatch(setUserData());
    // Abandoned calls may return without resetting this flag, and the login form waits for it.
    dispatch(setIsLoading(false));
    dispatch(setCheckPurchaseLoading(false));
  });
};
