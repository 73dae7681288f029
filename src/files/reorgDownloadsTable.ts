import { getEnvRemoteConfigUrl, getEnvVersion } from '@/foundation/buildValues';
import { applog } from '@/foundation/log/applog';
import { db } from './downloadDatabase';

const log = applog.extend('reorgDownloadsTable');
const KEEP_SECONDS = 60 * 24 * 60 * 60;

/** "3.12.1" names its folder on the configuration server "3_12". */
const versionFolder = () => getEnvVersion().split('.').slice(0, 2).join('_');

/**
 * Removes what earlier versions of the app have fetched, and what was neither fetched nor checked for 60 days. After an
 * update the configuration in use, with all that lies beside it, may still be that of an earlier version.
 */
export async function reorgDownloadsTable(urlInUse: string): Promise<void> {
  const version = versionFolder();
  const configUrl = getEnvRemoteConfigUrl();
  const place = configUrl.indexOf(version);
  if (place < 1) return;
  const prefix = configUrl.slice(0, place);
  const folderOf = (url: string) => (url.startsWith(prefix) ? url.slice(place).split('/')[0] : undefined);
  const folderInUse = folderOf(urlInUse);
  const oldest = Date.now() / 1000 - KEEP_SECONDS;
  const rows = await db.listDownloadUrls().catch(() => []);
  for (const { url, dtm1970 } of rows) {
    const folder = folderOf(url);
    const isOutdated = folder === undefined ? dtm1970 < oldest : !folder.startsWith(version) && folder !== folderInUse;
    if (isOutdated) await db.removeFromDownloads(url).catch(() => log.warn(`could not remove ${url}`));
  }
  await db.cleanUpDatabase();
}
