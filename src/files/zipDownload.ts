import { getUserAgentHeaders } from '@/foundation/headers';
import type { Logger } from '@/foundation/log/applog';
import { printTimeUsedLog } from '@/foundation/log/printTimeUsedLog';
import { pathSegment } from '@/foundation/pathSegment';
import { getTempFolder } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { download } from '@/platform/downloads';
import { EmptyAnswerError } from '@/platform/downloads/emptyAnswerError';

export type ZipDownload = {
  url: string | undefined;
  edition: string;
  /** Tells the downloads of one edition apart. */
  id: string | number;
  /** The caller's logger. */
  log: Logger;
  /** Sends these as the app's own headers; without them the request carries none. */
  identity?: { appId: string; appName: string };
  /** The caller's name, for the log. */
  source?: string;
  verbose?: boolean;
  /** Takes out of the archive what is needed. */
  read: (archive: string) => Promise<unknown>;
};

const inUse = new Set<string>();

/** Servers name archives as they like, and downloads run side by side: each gets a path of its own. */
function claim(path: string): string {
  let free = path;
  for (let count = 1; inUse.has(free); count++) free = `${path}-${count}`;
  inUse.add(free);
  return free;
}

/** The last part of the name that the server gives the archive, unless that is no name for a file. */
function nameFromServer(contentDisposition = ''): string | undefined {
  const [, ...rest] = contentDisposition.split('filename=');
  const name = rest.join('filename=').replace(/["']/g, '').split('/').at(-1)?.trim();
  return name && name !== '.' && name !== '..' ? name : undefined;
}

const identityHeaders = ({ appId, appName }: { appId: string; appName: string }) => ({
  Accept: 'application/json',
  'Content-Type': 'application/json',
  'X-MARLEX-APP-ID': appId,
  ...getUserAgentHeaders(appName),
});

async function fetchArchive({ identity, log }: ZipDownload, url: string, path: string) {
  const startTime = Date.now();
  const headers = identity && identityHeaders(identity);
  const response = await download(url, path, { headers }).catch((error) => {
    if (error instanceof EmptyAnswerError) {
      const problem = `zip file empty: ${url} ${path}`;
      log.warn(problem);
      throw new Error(problem);
    }
    log.error('error download zip: ', error);
    throw error;
  });
  if (response.status !== 200) {
    const problem = `error loading url, status=${response.status}, url=${url}`;
    log.error(problem);
    throw new Error(problem);
  }
  printTimeUsedLog(log, response, url, startTime);
  return response;
}

/**
 * Downloads an archive into the temporary folder and hands it to `read`. Rejects only when no archive arrived; a failure
 * of `read`, as with a damaged one, is logged.
 */
export async function loadZipFile(request: ZipDownload): Promise<void> {
  const { url, edition, id, log, source, verbose, read } = request;
  if (!url) {
    log.error('Broken newsstandUrl.');
    throw new Error('Broken newsstandUrl.');
  }
  if (verbose) log.info(`Start loading zip file (${source}): ${url}`);
  const inTemp = (name: string) => claim(getTempFolder() + pathSegment(name));
  const claimed: string[] = [];
  try {
    let archive = inTemp(`${Date.now()}-${edition}-${id}`);
    claimed.push(archive);
    const { headers } = await fetchArchive(request, url, archive);
    const name = nameFromServer(headers['content-disposition']);
    try {
      if (name) {
        const named = inTemp(name);
        claimed.push(named);
        await documents.move(archive, named);
        archive = named;
      }
      if (verbose) log.info(`processZipFile: ${archive}`);
      await read(archive);
    } catch (error) {
      log.error(`${url}: `, error);
    }
    if (verbose) log.info('delete zip file');
    await documents.remove(archive).catch((error) => log.warn(`could not delete ${archive}: `, error));
  } finally {
    for (const path of claimed) inUse.delete(path);
  }
}
