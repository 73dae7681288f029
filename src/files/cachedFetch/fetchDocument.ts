import { isObject } from '@/foundation/deepMerge';
import { applog } from '@/foundation/log/applog';
import type { XmlOptions } from '@/foundation/parseXml';
import type { JsonRecord } from '@/foundation/records/document';
import type { FetchResult } from '@/foundation/records/fetchResult';
import { createDownloadRow, type DownloadRow, db } from '../downloadDatabase';
import { type FetchFileOptions, fetchFile, type RequestSettings } from './fetchFile';
import { fetchHeader } from './fetchHeader';

const log = applog.extend('FetchDBFile');

export type CachedFetchOptions = RequestSettings & {
  /** Whether the internet is reachable; not known counts as offline. */
  online: boolean | null | undefined;
  /** Gets the document although a copy is stored. */
  force?: boolean;
  /** Logs also that the stored copy is current. */
  verbose?: boolean;
};

type Contents = { object: JsonRecord; list: unknown[]; text: string; any: unknown };
type Kind = keyof Contents;

const checks: { [Name in Kind]: (content: unknown) => content is Contents[Name] } = {
  object: isObject,
  list: (content) => Array.isArray(content),
  text: (content) => typeof content === 'string',
  any: (_content): _content is unknown => true,
};

/** Whether the caller can use the document. One that it can't use counts as broken. */
type Accept = (content: JsonRecord) => boolean | Promise<boolean>;

type DocumentOptions<Expected extends Kind> = CachedFetchOptions &
  FetchFileOptions & { expects: Expected; accepts?: Accept };

const isAccepted = async (content: unknown, accepts: Accept | undefined): Promise<boolean> =>
  !accepts || (isObject(content) && (await accepts(content)));

/**
 * The stored copy of a document, unless it is another kind of document than the caller can use. A failed lookup counts
 * as a missing copy.
 */
async function findCopy<Expected extends Kind>(url: string, expects: Expected, accepts?: Accept) {
  try {
    const row = await db.fileInfo(url);
    if (!row) return undefined;
    const content: unknown = JSON.parse(row.content);
    return checks[expects](content) && (await isAccepted(content, accepts)) ? { ...row, content } : undefined;
  } catch (error) {
    log.error(`stored copy of ${url}: `, error);
    return undefined;
  }
}

export async function saveToLocalDatabase(row: DownloadRow): Promise<void> {
  try {
    await db.modifyFileInDatabase(row);
  } catch (error) {
    log.error(`FetchFile: local save failed. ${row.url} `, error);
  }
}

const underWay = new Map<string, Promise<FetchResult>>();

/** A screen may ask for a document that is on its way already. */
function fetchOnce(url: string, options: FetchFileOptions): Promise<FetchResult> {
  if (options.type !== 'json') return fetchFile(url, options);
  const fetching = underWay.get(url) ?? fetchFile(url, options).finally(() => underWay.delete(url));
  underWay.set(url, fetching);
  return fetching;
}

/** A document of the wrong kind fails like one that can't be read, so that it never replaces a good copy. */
async function fetchFileAndSaveInDB<Expected extends Kind>(
  url: string,
  options: DocumentOptions<Expected>,
): Promise<FetchResult<Contents[Expected]>> {
  const { content, ...result } = await fetchOnce(url, options);
  if (result.status === 'failed') return result;
  if (!checks[options.expects](content)) {
    const message = `expected ${options.expects === 'object' ? 'an object' : 'a list'}, the document is another kind of value`;
    log.error(`${url}: ${message}`);
    return { status: 'failed', url, message };
  }
  if (!(await isAccepted(content, options.accepts))) {
    const message = 'the document lacks what the app needs';
    log.error(`${url}: ${message}`);
    return { status: 'failed', url, message };
  }
  // Nobody has to wait for the disk: the database knows the row from now on.
  void saveToLocalDatabase(createDownloadRow(url, result.lastModified ?? '', JSON.stringify(content)));
  return { ...result, content };
}

async function fetchDBFile<Expected extends Kind>(
  url: string,
  options: DocumentOptions<Expected>,
): Promise<FetchResult<Contents[Expected]>> {
  const startTime = Date.now();
  const copy = options.force ? undefined : await findCopy(url, options.expects, options.accepts);
  if (options.online !== true) {
    if (copy) {
      log.info(`offline, using cached data: ${url}`);
      return { ...copy, status: 'offline' };
    }
    log.info(`offline and no cached data available for: ${url}`);
    return { status: 'failed', url, message: 'offline and no cached data' };
  }
  if (!copy?.lastModified) return fetchFileAndSaveInDB(url, options);
  const header = await fetchHeader(url, options);
  // A server that can't be asked now leaves the copy in use.
  if (header.status === 'loaded' && header.lastModified !== copy.lastModified) {
    return fetchFileAndSaveInDB(url, options);
  }
  db.renewDownload(url).catch(() => {});
  if (options.verbose) log.info(`up2date, time used=${(Date.now() - startTime) / 1000} secs. ${url}`);
  return { ...copy, status: 'up2date' };
}

/*
 * Documents are kept in the download database. While the server names the same change stamp they come from there, and
 * offline too. None of these functions rejects: `content` is there unless the status is "failed".
 */

export const fetchTextFile = (url: string, options: CachedFetchOptions): Promise<FetchResult<string>> =>
  fetchDBFile(url, { verbose: true, ...options, type: 'text', expects: 'text' });

/** `expects` names the kind of document that the caller can use; another kind fails and replaces no stored copy. */
export const fetchJsonFile = <Expected extends 'object' | 'list' | 'any'>(
  url: string,
  options: CachedFetchOptions & { expects: Expected; accepts?: Accept },
): Promise<FetchResult<Contents[Expected]>> => fetchDBFile(url, { ...options, type: 'json' });

export const fetchXmlFile = (
  url: string,
  options: CachedFetchOptions & { xmlOptions?: XmlOptions },
): Promise<FetchResult<unknown>> => fetchDBFile(url, { verbose: true, ...options, type: 'xml', expects: 'any' });
