import { deepEqual } from '@/foundation/deepEqual';
import { applog } from '@/foundation/log/applog';
import type { LoadEditionRequest } from '@/foundation/records/queues';

const log = applog.extend('loadEditionRequest');

type Issue = { pubday: string; edition: string };

export type LoadEditionRequestState = {
  /** At most one: the edition that the reader has opened, or else the one on show. */
  requests: LoadEditionRequest[];
  /** The reader has opened it, and the loader isn't done with it. The issue on show waits until then. */
  isOpened: boolean;
  /** Issues that the reader has taken off the device and not opened since. They are not to come back by themselves. */
  removed: Issue[];
  /** Issues for which the reader wants no mobile data used. There is no second question until they are opened. */
  refused: Issue[];
};

const defaults: LoadEditionRequestState = { requests: [], isOpened: false, removed: [], refused: [] };

/** The reader has opened an edition. One that isn't opened is loaded as well, but holds no other up. */
export const addLoadEditionRequest = (value: LoadEditionRequest, isOpened = true) =>
  ({ type: 'ADD_LOAD_EDITION_REQUEST', value, isOpened }) as const;
/** Ends the loading of an issue that is being removed. */
export const removeLoadEditionRequest = (pubday: string, edition: string) =>
  ({ type: 'REMOVE_LOAD_EDITION_REQUEST', value: { pubday, edition } }) as const;
export const refuseMobileData = ({ publicationDay, name }: LoadEditionRequest) =>
  ({ type: 'REFUSE_MOBILE_DATA', value: { pubday: publicationDay, edition: name } }) as const;
/** The loader is done with the opened edition, or can't go on with it. */
export const releaseLoadEditionRequest = () => ({ type: 'RELEASE_LOAD_EDITION_REQUEST' }) as const;
/** With Wi-Fi there is nothing to refuse. Without it, the next question is a new one. */
export const forgetRefusals = () => ({ type: 'FORGET_REFUSALS' }) as const;

type LoadEditionRequestAction = ReturnType<
  | typeof addLoadEditionRequest
  | typeof removeLoadEditionRequest
  | typeof releaseLoadEditionRequest
  | typeof refuseMobileData
  | typeof forgetRefusals
>;

const isSame =
  ({ publicationDay, name }: LoadEditionRequest) =>
  ({ pubday, edition }: Issue) =>
    pubday === publicationDay && edition === name;

export const isEditionRemoved = ({ removed }: LoadEditionRequestState, edition: LoadEditionRequest): boolean =>
  removed.some(isSame(edition));
/** The reader has opened another edition, with which the loader isn't done. */
export const isOtherEditionFirst = (
  { requests: [request], isOpened }: LoadEditionRequestState,
  { uuid }: LoadEditionRequest,
): boolean => isOpened && request !== undefined && request.uuid !== uuid;
export const isMobileDataRefused = ({ refused }: LoadEditionRequestState, edition: LoadEditionRequest): boolean =>
  refused.some(isSame(edition));

function addRequest(
  state: LoadEditionRequestState,
  { value, isOpened }: ReturnType<typeof addLoadEditionRequest>,
): LoadEditionRequestState {
  const isKnown = state.requests[0]?.uuid === value.uuid;
  log.info(`${isKnown ? '' : 'do really '}add loadEdition request: ${JSON.stringify(value)}`);
  const isOther = (issue: Issue) => !isSame(value)(issue);
  const next = {
    requests: isKnown ? state.requests : [value],
    isOpened,
    removed: state.removed.filter(isOther),
    refused: isOpened ? state.refused.filter(isOther) : state.refused,
  };
  return deepEqual(state, next) ? state : next;
}

export function loadEditionRequest(state = defaults, action: LoadEditionRequestAction): LoadEditionRequestState {
  switch (action.type) {
    case 'ADD_LOAD_EDITION_REQUEST':
      return addRequest(state, action);
    case 'REMOVE_LOAD_EDITION_REQUEST': {
      const requests = state.requests.filter((request) => !isSame(request)(action.value));
      return { ...state, requests, removed: [...state.removed, action.value] };
    }
    case 'RELEASE_LOAD_EDITION_REQUEST':
      return state.isOpened ? { ...state, isOpened: false } : state;
    case 'REFUSE_MOBILE_DATA':
      return { ...state, refused: [...state.refused, action.value] };
    case 'FORGET_REFUSALS':
      return state.refused.length === 0 ? state : { ...state, refused: [] };
    default:
      return state;
  }
}
