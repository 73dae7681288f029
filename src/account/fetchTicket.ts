/*
 * Requests the ticket for the e-paper server and stores it, or stores a guest ticket when none is
 * configured. Calls that belong to the same session signal share one request.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import { setPlakorTicket } from '@/store/slices/loginReducer';
import type { AppThunk } from '@/store/types';
import { sessionSignal } from './accountCalls';
import { setAccountFailure, toAccountFailure } from './accountFailure';
import { sendAccountRequest } from './sendAccountRequest';

const log = applog.extend('account');

const requestTicket =
  (signal: AbortSignal): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { token, userData } = getState().loginReducer;
    try {
      // An empty session token falls back to the one in the user data.
      const request = { address: 'plakorticket', token: token || userData?.token, signal } as const;
      const answer = await sendAccountRequest(getState(), request);
      if (answer.error_code) {
        const failure = toAccountFailure(answer);
        log.error(`no ticket: ${failure.code}`);
        dispatch(setAccountFailure(failure));
      } else if (answer.ticket) dispatch(setPlakorTicket(String(answer.ticket)));
      else log.error('no ticket in the answer');
    } catch (error) {
      // An abandoned request ends silently, as its session is no longer the current one.
      if (!signal.aborted) log.error(`no ticket: ${error}`);
    }
  };

/**
 * The request under way, kept with its signal to tell whether it still belongs to the current
 * session.
 */
let running: { signal: AbortSignal; done: Promise<void> } | undefined;

/** Gets an access ticket for the e-paper server. Without a server for tickets everybody reads as a guest. */
export const fetchTicket = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!selectConfig(getState(), 'globalPurchase.plakorticket')) {
    dispatch(setPlakorTicket('guest'));
    return;
  }
  const signal = sessionSignal();
  if (running?.signal !== signal) {
    const request = { signal, done: dispatch(requestTicket(signal)) };
    running = request;
    await request.done;
    // A request for a newer session may have taken the place meanwhile and must stay.
    if (running === request) running = undefined;
  } else await running.done;
};
