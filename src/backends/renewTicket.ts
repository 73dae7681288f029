import { fetchTicket } from '@/account/fetchTicket';
import { applog } from '@/foundation/log/applog';
import type { AppThunk } from '@/store/types';

const log = applog.extend('renewTicket');
const PAUSE = 60_000;

let lastRenewal = Number.NEGATIVE_INFINITY;

/**
 * Gets a new ticket after the e-paper server has refused one. A new ticket makes the app ask for everything again, so a
 * server that refuses the new one too must wait: otherwise the two would go round without end.
 */
export const renewTicket = (): AppThunk<Promise<void>> => async (dispatch) => {
  const now = Date.now();
  if (now - lastRenewal < PAUSE) {
    log.warn('the ticket was refused again, no further one is asked for now');
    return;
  }
  lastRenewal = now;
  await dispatch(fetchTicket());
};
