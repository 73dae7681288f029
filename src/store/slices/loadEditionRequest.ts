import { applog } from '@/foundation/log/applog';
import type { LoadEditionRequest } from '@/foundation/records/queues';

const log = applog.extend('loadEditionRequest');

export type LoadEditionRequestState = {
  /** At most one: the edition that the reader looked at last. */
  requests: LoadEditionRequest[];
};

const defaults: LoadEditionRequestState = { requests: [] };

export const addLoadEditionRequest = (value: LoadEditionRequest) =>
  ({ type: 'ADD_LOAD_EDITION_REQUEST', value }) as const;

export function loadEditionRequest(
  state = defaults,
  action: ReturnType<typeof addLoadEditionRequest>,
): LoadEditionRequestState {
  if (action.type !== 'ADD_LOAD_EDITION_REQUEST') return state;
  const request = JSON.stringify(action.value);
  if (state.requests.length === 1 && state.requests[0]?.uuid === action.value.uuid) {
    log.info(`add loadEdition request: ${request}`);
    return state;
  }
  log.info(`do really add loadEdition request: ${request}`);
  return { ...state, requests: [action.value] };
}
