import { fetchTicket } from '@/account/fetchTicket';
import { applog } from '@/foundation/log/applog';
import type { AppThunk } from '@/store/types';

const log = applog.extend('renewTicket');
const PAUSE = 60_000;

let last = { time: Number.NEGATIVE_INFINITY, done: Promise.resolve() };

/**
 * Gets a new ticket after the e-paper server has refused one. A new ticket makes the app ask for everything again, so a
 * server that refuses the new one too must wait: otherwise the two would go round without end. Of several that were
 * refused together, all wait for the one new ticket.
 */
export const renewTicket = (): AppThunk<Promise<void>> => (dispatch) => {
  const now = Date.now();
  if (now - last.time < PAUSE) log.warn('the ticket was refused again, no further one is asked for now');
  else last = { time: now, done: dispatch(fetchTicket()) };
  return last.done;
};
