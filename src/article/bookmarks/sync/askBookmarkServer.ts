/*
 * Sends one read or write of the bookmark list to the account server and turns whatever happens
 * into a `BookmarkReply`. Failures of the address, the transfer or the parsing end as an outcome
 * too, so callers decide by `outcome` and need no catch of their own.
 */
import { getAccountHeaders, selectAccountUrl } from '@/account/sendAccountRequest';
import { selectConfig } from '@/config/accessors/configValue';
import { isObject } from '@/foundation/deepMerge';
import { applog } from '@/foundation/log/applog';
import type { JsonRecord } from '@/foundation/records/document';
import { sendHttpRequest } from '@/platform/http';
import type { RootState } from '@/store/types';

const log = applog.extend('bookmarks(actions)');

type Request = {
  /** Follows the configured address. */
  ending: string;
  /** The list to write; without it the server's is read. */
  body?: string;
  signal: AbortSignal;
};

export type BookmarkReply =
  { outcome: 'done'; answer: JsonRecord } | { outcome: 'invalidToken' | 'outOfSync' | 'failed' };

/**
 * Codes that callers handle in their own way; any other ends as 'failed'. The lookup goes through
 * `String(code)`, so 903 and '903' give the same result.
 */
const refusals: Record<string, 'invalidToken' | 'outOfSync'> = { 903: 'invalidToken', 405: 'outOfSync' };

function parseAnswer(text: string): JsonRecord {
  const answer: unknown = JSON.parse(text);
  if (!isObject(answer)) throw new Error('the answer is no JSON object');
  return answer;
}

/** Unlike other account requests, an answer counts only when its status is a success. */
export async function askBookmarkServer(state: RootState, { ending, body, signal }: Request): Promise<BookmarkReply> {
  // The test is against undefined, so even an empty string would be sent as a write.
  const isWrite = body !== undefined;
  let url = '';
  try {
    url = selectAccountUrl(state, isWrite ? 'writeBookmarks' : 'readBookmarks') + ending;
    log.info(url);
    const { text } = await sendHttpRequest({
      url,
      method: isWrite ? 'POST' : 'GET',
      headers: getAccountHeaders(state, state.loginReducer.token),
      body,
      timeout: selectConfig(state, 'general.timeout') || 5000,
      retries: 3,
      signal,
    });
    // A write may be answered with an empty body, which counts as done. An empty answer to a read
    // makes `JSON.parse` throw and thus fails.
    const answer = isWrite && text.trim() === '' ? {} : parseAnswer(text);
    const code = answer.error_code || answer.errorNo;
    if (!code && !answer.error) return { outcome: 'done', answer };
    const reason = answer.error_description ?? answer.errorMsg;
    log.error(`${url}: ${code}, ${answer.error}, ${reason}`);
    return { outcome: refusals[String(code)] ?? 'failed' };
  } catch (error) {
    // An aborted request is expected, for instance after a logout, so it fails without an error in
    // the log.
    if (!signal.aborted) log.error(`error in ${isWrite ? 'writing' : 'reading'} bookmarks: ${error}, ${url}`);
    return { outcome: 'failed' };
  }
}
