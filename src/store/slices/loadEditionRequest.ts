import { applog } from '@/foundation/log/applog';
import type { LoadEditionRequest } from '@/foundation/records/queues';

const log = applog.extend('loadEditionRequest');

type Issue = { pubday: string; edition: string };

export type LoadEditionRequestState = {
  /** At most one: the edition that the reader looked at last. */
  requests: LoadEditionRequest[];
  /** Issues that the reader has taken off the device and not opened since. They are not to come back by themselves. */
  removed: Issue[];
};

const defaults: LoadEditionRequestState = { requests: [], removed: [] };

export const addLoadEditionRequest = (value: LoadEditionRequest) =>
  ({ type: 'ADD_LOAD_EDITION_REQUEST', value }) as const;
/** Ends the loading of an issue that is being removed. */
export const removeLoadEditionRequest = (pubday: string, edition: string) =>
  ({ type: 'REMOVE_LOAD_EDITION_REQUEST', value: { pubday, edition } }) as const;

const isSame =
  ({ publicationDay, name }: LoadEditionRequest) =>
  ({ pubday, edition }: Issue) =>
    pubday === publicationDay && edition === name;

export const isEditionRemoved = ({ removed }: LoadEditionRequestState, edition: LoadEditionRequest): boolean =>
  removed.some(isSame(edition));

export function loadEditionRequest(
  state = defaults,
  action: ReturnType<typeof addLoadEditionRequest | typeof removeLoadEditionRequest>,
): LoadEditionRequestState {
  if (action.type === 'REMOVE_LOAD_EDITION_REQUEST') {
    const requests = state.requests.filter((request) => !isSame(request)(action.value));
    return { requests, removed: [...state.removed, action.value] };
  }
  if (action.type !== 'ADD_LOAD_EDITION_REQUEST') return state;
  const request = JSON.stringify(action.value);
  if (state.requests.length === 1 && state.requests[0]?.uuid === action.value.uuid) {
    log.info(`add loadEdition request: ${request}`);
    return state;
  }
  log.info(`do really add loadEdition request: ${request}`);
  const isAdded = isSame(action.value);
  return { requests: [action.value], removed: state.removed.filter((issue) => !isAdded(issue)) };
}
