/*
 * Sends requests to the account server and resolves with the JSON object it answers. The address
 * comes from the configuration, the query is appended to it, and the headers carry the token if
 * there is one. A refusal explained in JSON resolves like a success, so callers have to look for
 * an error code in the answer. Aborted calls and answers without a JSON object reject.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { isObject } from '@/foundation/deepMerge';
import { applicationNameForUserAgent, getUserAgentHeaders } from '@/foundation/headers';
import { urlParameterSeparator } from '@/foundation/httpUrl';
import type { JsonRecord } from '@/foundation/records/document';
import { sendHttpRequest } from '@/platform/http';
import { HttpError } from '@/platform/http/httpError';
import type { RootState } from '@/store/types';

/** Where `globalPurchase` keeps an address. */
type AccountAddress =
  | 'login'
  | 'purchases'
  | 'getNoAuth'
  | 'loginWithCode'
  | 'plakorticket'
  | 'devices'
  | 'readBookmarks'
  | 'writeBookmarks';

type AccountRequest = {
  address: AccountAddress;
  query?: Record<string, string>;
  /** With a body it is a POST. */
  body?: JsonRecord;
  token?: string;
  retries?: number;
  signal?: AbortSignal;
};

/**
 * Also stands in for a configured timeout of 0, since the fallback is taken with ||.
 */
const DEFAULT_TIMEOUT = 5000;

export const getAccountHeaders = (state: RootState, token?: string): Record<string, string> =>
  getUserAgentHeaders(applicationNameForUserAgent(state.session.userAgent), {
    Accept: 'application/json',
    'Content-Type': 'application/json; charset=utf-8',
    'Accept-Charset': 'UTF-8',
    ...(token ? { Authorization: `Bearer ${token}` } : undefined),
  });

/** How the account server knows this device. */
export const getDeviceDescription = (state: RootState): JsonRecord => ({
  ...state.settingsReducer.applicationData,
  appid: state.settingsReducer.appID,
  application: selectConfig(state, 'globalPurchase.accessid.android'),
});

export function selectAccountUrl(state: RootState, address: AccountAddress): string {
  const configured = selectConfig(state, `globalPurchase.${address}`);
  // sendAccountRequest builds the address inside its try block, but this is no HttpError, so it is
  // thrown on to the caller.
  if (!configured) throw new Error(`no address for "${address}"`);
  const isAbsolute = /^https?:\/\//i.test(configured);
  // The two parts are joined as they stand: a relative address needs its own leading slash unless
  // servername ends with one.
  return isAbsolute ? configured : `${selectConfig(state, 'globalPurchase.servername') ?? ''}${configured}`;
}

function buildAddress(state: RootState, { address, query }: AccountRequest): string {
  const url = selectAccountUrl(state, address);
  if (!query) return url;
  return `${url}${urlParameterSeparator(url)}${new URLSearchParams(query)}`;
}

function parseAnswer(text: string): JsonRecord | undefined {
  try {
    const answer: unknown = JSON.parse(text);
    return isObject(answer) ? answer : undefined;
  } catch {
    return undefined;
  }
}

/** The server explains its refusals in JSON too, so that counts as an answer; anything else is a failed request. */
export async function sendAccountRequest(state: RootState, request: AccountRequest): Promise<JsonRecord> {
  const { body, token, retries = 3, signal } = request;
  try {
    const { text } = await sendHttpRequest({
      url: buildAddress(state, request),
      method: body ? 'POST' : 'GET',
      headers: getAccountHeaders(state, token),
      body: body && JSON.stringify(body),
      timeout: selectConfig(state, 'general.timeout') || DEFAULT_TIMEOUT,
      retries,
      signal,
    });
    // An abort can come after the response has arrived. Throwing here keeps the answer of an
    // abandoned call from its caller.
    if (signal?.aborted) throw new HttpError('aborted', 'canceled');
    const answer = parseAnswer(text);
    if (!answer) throw new Error('the answer is no JSON object');
    return answer;
  } catch (error) {
    // Only an HttpError has a body to read. After an abort the error is thrown again even if that
    // body could be parsed.
    const answer = error instanceof HttpError ? parseAnswer(error.body) : undefined;
    if (!answer || signal?.aborted) throw error;
    return answer;
  }
}
