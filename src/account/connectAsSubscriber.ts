import { getEnvAutoLogin } from '@/foundation/buildValues';
import type { AppThunk } from '@/store/types';
import { chooseSessionKey } from './chooseSessionKey';
import { fetchSessionTicket, openSession } from './openSession';

/** Takes the reader's session up again and renews the ticket of the e-paper server. */
export const connectAsSubscriber = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { loginReducer } = getState();
  const key = loginReducer.isLoading ? undefined : chooseSessionKey(loginReducer, getEnvAutoLogin());
  if (key) await dispatch(openSession(key));
  await dispatch(fetchSessionTicket());
};
