/*
 * Opens a session with a given token, unless the login slice says that a check is running; then it
 * only logs an error.
 */
import { applog } from '@/foundation/log/applog';
import type { AppThunk } from '@/store/types';
import { openSession } from './openSession';

const log = applog.extend('account');

/** Learns from the account server what the token opens. */
export const checkPurchase =
  (token: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().loginReducer.checkPurchaseLoading) log.error('the grants are being checked already');
    else await dispatch(openSession({ token }));
  };
