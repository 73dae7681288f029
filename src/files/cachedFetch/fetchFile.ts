import { getLastModified } from '@/foundation/headers';
import { removeJSONComments } from '@/foundation/jsonComments';
import { applog, type Logger } from '@/foundation/log/applog';
import { printTimeUsedLog } from '@/foundation/log/printTimeUsedLog';
import { nextTurnIfLong } from '@/foundation/nextTurn';
import type { XmlOptions } from '@/foundation/parseXml';
import type { FetchResult } from '@/foundation/records/fetchResult';
import { sendHttpRequest } from '@/platform/http';
import { HttpError } from '@/platform/http/httpError';
import { uncachedHeaders } from './requestHeaders';

const defaultLog = applog.extend('FetchFileFromWeb');

export type RequestSettings = {
  /** Milliseconds for each attempt. */
  timeout: number;
  /** Sent as User-Agent. */
  appName: string;
  /** Lets other requests go first. */
  mayWait?: boolean;
};

export type FetchFileOptions = RequestSettings & {
  type: 'text' | 'json' | 'xml';
  xmlOptions?: XmlOptions;
  headers?: Record<string, string>;
  /** The caller's logger. */
  log?: Logger;
  /** Called when the server refuses the access ticket (401); the fetch fails all the same. */
  onInvalidTicket?: () => void;
};

const xmlHeaders = { Accept: 'application/xml', 'Content-Type': 'multipart/form-data' };

async function parseJson(text: string): Promise<unknown> {
  try {
    return JSON.parse(text);
  } catch {
    await nextTurnIfLong(text);
    const plain = removeJSONComments(text);
    await nextTurnIfLong(text);
    return JSON.parse(plain);
  }
}

/** How the text of a document becomes its content. The parser of XML is big, so it comes together with the document. */
async function getParser({ type, xmlOptions }: FetchFileOptions): Promise<(text: string) => unknown> {
  if (type === 'text') return (text) => text;
  if (type === 'json') return parseJson;
  const { parseXml } = await import('@/foundation/parseXml');
  return (text) => parseXml(text, xmlOptions);
}

/** Gets and parses a document without keeping it. */
export async function fetchFile(url: string, options: FetchFileOptions): Promise<FetchResult> {
  const { timeout, appName, mayWait, type, log = defaultLog, onInvalidTicket } = options;
  const startTime = Date.now();
  try {
    const headers = uncachedHeaders(appName, options.headers ?? (type === 'xml' ? xmlHeaders : undefined));
    const [response, parse] = await Promise.all([
      sendHttpRequest({ url, headers, timeout, retries: 3, mayWait }),
      getParser(options),
    ]);
    if (response.status !== 200) throw new Error(`Unexpected answer with status ${response.status}`);
    printTimeUsedLog(log, response, url, startTime);
    const lastModified = getLastModified(response.headers) ?? '';
    const content = await parse(response.text);
    await nextTurnIfLong(response.text);
    return { status: 'loaded', url, lastModified, content };
  } catch (error) {
    if (error instanceof HttpError && error.status === 401) {
      log.warn('plakorticket invalid');
      onInvalidTicket?.();
    }
    const message = error instanceof Error ? error.message : String(error);
    log.error(`fetchFile: ${url}: ${message}`);
    return { status: 'failed', url, message, cause: error };
  }
}
