import { batch } from '@/store/batch';
import { setPlakorTicket } from '@/store/slices/loginReducer';
import type { AppThunk } from '@/store/types';
import { connectAsSubscriber } from './connectAsSubscriber';
import { endSession } from './endSession';
import { resetBookmarks } from './resetBookmarks';

/** The reader logs out: nothing of theirs stays on the device. Anonymous access comes back where it is granted. */
export const doLogout = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { isloggedin } = getState().loginReducer;
  let cleared: Promise<void> | undefined;
  batch(() => {
    dispatch(endSession());
    dispatch(setPlakorTicket(''));
    if (isloggedin) cleared = dispatch(resetBookmarks());
  });
  await cleared;
  await dispatch(connectAsSubscriber());
};
