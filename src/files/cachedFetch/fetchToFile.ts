import { exists } from '@/foundation/folders/makeFolder';
import { getLastModified, getUserAgentHeaders } from '@/foundation/headers';
import { applog } from '@/foundation/log/applog';
import { printTimeUsedLog } from '@/foundation/log/printTimeUsedLog';
import { buildLocalStaticFileUri } from '@/foundation/paths';
import type { FetchResult } from '@/foundation/records/fetchResult';
import { isDeviceFull } from '@/platform/documents/isDeviceFull';
import { download } from '@/platform/downloads';
import type { DownloadOptions } from '@/platform/downloads/types';
import { HttpError } from '@/platform/http/httpError';
import { noteArrival } from '../arrivals';
import { createDownloadRow, type DownloadRow, db } from '../downloadDatabase';
import { type CachedFetchOptions, saveToLocalDatabase } from './fetchDocument';
import { fetchHeader } from './fetchHeader';

const log = applog.extend('FetchFileHandler');

type FileOptions = Omit<CachedFetchOptions, 'force'> & Pick<DownloadOptions, 'isLong'>;

const failed = (url: string, uri: string | undefined, message: string): FetchResult<string> => ({
  status: 'failed',
  url,
  uri,
  message,
});

const underWay = new Map<string, { url: string; result: Promise<FetchResult<string>> }>();

/**
 * Several places may want a file at the same time, and share one fetch: a second one would replace the file while it is
 * being read, and browsers refuse to. Another address that leads to the same file waits for its turn.
 */
function fetchOnce(url: string, uri: string, fetch: () => Promise<FetchResult<string>>): Promise<FetchResult<string>> {
  const running = underWay.get(uri);
  if (running?.url === url) return running.result;
  const result = (running ? running.result.then(fetch) : fetch()).finally(() => {
    if (underWay.get(uri)?.result === result) underWay.delete(uri);
  });
  underWay.set(uri, { url, result });
  return result;
}

/** The old file stays until a whole new one has arrived. */
async function downloadFile(url: string, uri: string, options: DownloadOptions): Promise<FetchResult<string>> {
  const startTime = Date.now();
  try {
    const response = await download(url, uri, options);
    if (response.status !== 200) {
      log.error(`${url}: status ${response.status}`);
      const cause = new HttpError('status', `Request failed with status code ${response.status}`, response.status);
      return { ...failed(url, uri, 'faild to fetch file'), cause };
    }
    printTimeUsedLog(log, response, url, startTime, uri);
    const row = createDownloadRow(url, getLastModified(response.headers) ?? '', uri);
    return { ...row, uri, status: 'downloaded', beginning: response.beginning };
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    log.error(`${url}: ${message}`);
    return { ...failed(url, uri, message), isDeviceFull: isDeviceFull(error) };
  }
}

async function downloadAndRemember(
  url: string,
  uri: string,
  { appName, mayWait, isLong }: FileOptions,
): Promise<FetchResult<string>> {
  const result = await downloadFile(url, uri, { headers: getUserAgentHeaders(appName), mayWait, isLong });
  // Without a stamp nothing could tell later whether the file is current.
  if (result.status === 'downloaded' && result.lastModified) {
    await saveToLocalDatabase(createDownloadRow(url, result.lastModified, uri));
  }
  return result;
}

const findRow = (url: string): Promise<DownloadRow | undefined> => db.fileInfo(url).catch(() => undefined);

async function findStoredFile(url: string, uri: string, { verbose }: FileOptions): Promise<FetchResult<string>> {
  const row = await findRow(url);
  if (!row || !(await exists(uri))) {
    log.info(`fetchToFileUriDB(): offline and no cached data available ${url}`);
    return failed(url, uri, 'offline and no cached data');
  }
  if (verbose) log.info(`fetchToFileUriDB(): offline, using cached file ${uri}`);
  return { ...row, content: uri, uri, status: 'offline' };
}

async function fetchCurrentFile(url: string, uri: string, options: FileOptions): Promise<FetchResult<string>> {
  const startTime = Date.now();
  const row = await findRow(url);
  if (!row?.lastModified) return downloadAndRemember(url, uri, options);
  // A start waits for many files. The server answers while the device looks for them.
  const asked = fetchHeader(url, options);
  if (!(await exists(uri))) return downloadAndRemember(url, uri, options);
  const header = await asked;
  // Unlike a document, a file whose server has stopped naming a stamp counts as current.
  if (header.status === 'loaded' && header.lastModified && header.lastModified !== row.lastModified) {
    log.info(`fetchToFileUriDB(): ${url} modified: ${header.lastModified}, ${row.lastModified}`);
    return downloadAndRemember(url, uri, options);
  }
  db.renewDownload(url).catch(() => {});
  if (options.verbose) log.info(`fetchToFileUriDB(): up2date, time used=${(Date.now() - startTime) / 1000} secs.`);
  return { ...row, content: uri, uri, status: 'up2date' };
}

/*
 * Files are kept under a path of the documents folder. None of these functions rejects.
 */

/** Downloads a file, and again when the server names another change stamp. */
export const fetchToFileUriDB = (url: string, uri: string, options: FileOptions): Promise<FetchResult<string>> =>
  options.online === true
    ? fetchOnce(url, uri, () => fetchCurrentFile(url, uri, options))
    : findStoredFile(url, uri, options);

/** Downloads a file, also in place of one that is there, which stays when that fails. */
export const replaceFileUri = (url: string, uri: string, appName?: string): Promise<FetchResult<string>> =>
  downloadFile(url, uri, { headers: appName ? getUserAgentHeaders(appName) : undefined, noCache: true });

/** Downloads a file once: one that is there is neither checked nor replaced. */
export const fetchToFileUri = (url: string, uri: string, appName?: string): Promise<FetchResult<string>> =>
  fetchOnce(url, uri, async () => ((await exists(uri)) ? { status: 'exists' } : replaceFileUri(url, uri, appName)));

const withStaticPath = (url: string, fetch: (uri: string) => Promise<FetchResult<string>>) => {
  const uri = buildLocalStaticFileUri(url);
  return uri ? fetch(uri) : Promise.resolve(failed(url, uri, 'the address names no file'));
};

export const fetchStaticFile = (url: string, options: FileOptions): Promise<FetchResult<string>> =>
  withStaticPath(url, async (uri) => {
    const result = await fetchToFileUriDB(url, uri, options);
    if (result.status === 'downloaded') noteArrival(uri);
    return result;
  });

export const fetchFontFile = (url: string, appName: string): Promise<FetchResult<string>> =>
  withStaticPath(url, (uri) => fetchToFileUri(url, uri, appName));
