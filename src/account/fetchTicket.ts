import { setPlakorTicket } from '@/store/slices/loginReducer';
import type { AppThunk } from '@/store/types';

/** Gets an access ticket for the e-paper server. Everybody reads as a guest. */
export const fetchTicket = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setPlakorTicket('guest'));
};
