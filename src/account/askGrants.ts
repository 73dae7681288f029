/*
 * Asks the account server what a token opens and writes the outcome into the login slice. A usable
 * answer goes through storeGrants, and a lost request or an error answer goes through fail; both
 * end the loading flags. A refused token is dropped from the store instead, with no failure
 * stored. Each outcome is written in one batch, and the returned word tells the caller which it
 * was.
 */
import { deepEqual } from '@/foundation/deepEqual';
import { applog } from '@/foundation/log/applog';
import type { JsonRecord } from '@/foundation/records/document';
import { batch } from '@/store/batch';
import {
  setCheckPurchaseLoading,
  setIsLoading,
  setIsLoggedIn,
  setPurchaseList,
  setToken,
  setUserData,
} from '@/store/slices/loginReducer';
import { setStartTabItem } from '@/store/slices/settingsReducer';
import type { AppThunk } from '@/store/types';
import {
  type AccountFailure,
  INVALID_TOKEN,
  setAccountFailure,
  toAccountFailure,
  toTransportFailure,
} from './accountFailure';
import { toAccessGrants, toUserData } from './grants';
import { getDeviceDescription, sendAccountRequest } from './sendAccountRequest';

const log = applog.extend('account');

/**
 * Hands back the earlier object when the contents match, so comparisons by reference see no change
 * after a repeated check.
 */
const keepEqual = <Value>(earlier: Value, later: Value): Value => (deepEqual(earlier, later) ? earlier : later);

/**
 * Leaves the token and the stored purchases alone, so a later attempt can still use them.
 */
const fail =
  (failure: AccountFailure): AppThunk =>
  (dispatch) => {
    log.error(`grants not checked: ${failure.code}`);
    batch(() => {
      dispatch(setAccountFailure(failure));
      dispatch(setIsLoggedIn(false));
      dispatch(setIsLoading(false));
      dispatch(setCheckPurchaseLoading(false));
    });
  };

const storeGrants =
  (purchases: unknown[], user: unknown): AppThunk =>
  (dispatch, getState) => {
    const { loginReducer, paperConfig } = getState();
    const grants = toAccessGrants(purchases);
    // Readers see this list. What is free for everybody stands in it once, and without an end.
    const { freeeditions } = paperConfig;
    // With grants for A and B, and B free, this keeps A, and the stored list becomes A followed by
    // the free editions.
    const bought = grants.filter(({ edition }) => !freeeditions.some((free) => free.edition === edition));
    const userData = toUserData(user);
    batch(() => {
      dispatch(setAccountFailure());
      dispatch(setPurchaseList(keepEqual(loginReducer.purchaselist, [...bought, ...freeeditions])));
      dispatch(setIsLoggedIn(true));
      if (userData) dispatch(setUserData(keepEqual(loginReducer.userData, userData)));
      if (grants.length > 0) dispatch(setStartTabItem());
      dispatch(setIsLoading(false));
      dispatch(setCheckPurchaseLoading(false));
    });
  };

/** Asks what the token opens. "refused" means that it has expired, and leaves the busy flags to the next attempt. */
export const askGrants =
  (token: string, signal: AbortSignal): AppThunk<Promise<'known' | 'refused' | 'failed'>> =>
  async (dispatch, getState) => {
    let answer: JsonRecord;
    try {
      const body = getDeviceDescription(getState());
      answer = await sendAccountRequest(getState(), { address: 'purchases', body, token, signal });
    } catch (error) {
      // An aborted request still returns "failed" but writes nothing, because the session it
      // belonged to is over.
      if (!signal.aborted) dispatch(fail(toTransportFailure(error)));
      return 'failed';
    }
    // Must come before the general error check, which would store a failure for this code too.
    // String() lets the number 903 match as well as the text.
    if (String(answer.error_code) === INVALID_TOKEN) {
      log.warn('the token was refused');
      batch(() => {
        dispatch(setToken(''));
        dispatch(setIsLoggedIn(false));
      });
      return 'refused';
    }
    // An empty list of purchases passes and counts as known; a missing list is a failure even
    // without an error code.
    if (answer.error_code || !Array.isArray(answer.purchases)) {
      dispatch(fail(toAccountFailure(answer)));
      return 'failed';
    }
    dispatch(storeGrants(answer.purchases, answer.user));
    return 'known';
  };
