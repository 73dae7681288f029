/*
 * Renews what is known about anonymous access and ends a session on the shared account when the
 * terms have changed. The facts are cleared during the request, so the earlier ones are kept aside
 * for the comparison.
 */
import { applog } from '@/foundation/log/applog';
import type { NoAuthData } from '@/foundation/records/account';
import { batch } from '@/store/batch';
import { setNoAuthData } from '@/store/slices/loginReducer';
import type { AppThunk } from '@/store/types';
import { connectAsSubscriber } from './connectAsSubscriber';
import { endSession } from './endSession';
import { isAnonymousSession } from './loggedIn';
import { getDeviceDescription, sendAccountRequest } from './sendAccountRequest';

const log = applog.extend('account');

const askNoAuth = (): AppThunk<Promise<NoAuthData | undefined>> => async (_dispatch, getState) => {
  const { appid, application } = getDeviceDescription(getState());
  // The fallback matters because String(undefined) would send the word "undefined".
  const query = { appid: String(appid ?? ''), application: String(application ?? '') };
  try {
    const answer = await sendAccountRequest(getState(), { address: 'getNoAuth', query });
    if (answer.success === true) return answer;
    log.error('no answer on anonymous access');
  } catch (error) {
    log.error(`no answer on anonymous access: ${error}`);
  }
  return undefined;
};

const renewNoAuth = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const earlier = getState().loginReducer.noAuthData;
  dispatch(setNoAuthData());
  const answer = await dispatch(askNoAuth());
  // Without an answer the facts stay cleared, and the session is taken up with what else is
  // stored.
  if (!answer) {
    await dispatch(connectAsSubscriber());
    return;
  }
  const isSame = answer.noauth === earlier?.noauth && answer.abono === earlier?.abono;
  batch(() => {
    // Has to be tested against the earlier facts, because the store holds none at this moment. A
    // reader with a user name of their own keeps the session.
    if (!isSame && isAnonymousSession(getState().loginReducer, earlier)) dispatch(endSession());
    dispatch(setNoAuthData(answer));
  });
};

let running: Promise<void> | undefined;

/**
 * Asks whether the publisher lets devices read without an account of their own. One request at a time: a second one would
 * not know any more what was granted before.
 */
export const getNoAuth = (): AppThunk<Promise<void>> => (dispatch) => {
  // Later callers get the same promise until it settles, after failures too.
  running ??= dispatch(renewNoAuth()).finally(() => {
    running = undefined;
  });
  return running;
};
