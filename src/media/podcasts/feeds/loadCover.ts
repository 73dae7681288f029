import { selectOwnFileInPlace } from '@/config/loading/namedFiles';
import { noteArrival } from '@/files/arrivals';
import type { CachedFetchOptions } from '@/files/cachedFetch/fetchDocument';
import { fetchStaticFile, replaceFileUri } from '@/files/cachedFetch/fetchToFile';
import { db } from '@/files/downloadDatabase';
import { exists } from '@/foundation/folders/makeFolder';
import { buildLocalStaticFileUri } from '@/foundation/paths';
import type { AppThunk } from '@/store/types';

/** Earlier versions have put the cover where the publisher's own file belongs, which then passes for current. */
async function putBack(own: string, cover: string, { appName }: CachedFetchOptions): Promise<void> {
  const file = buildLocalStaticFileUri(own);
  const wasStored = await db.fileInfo(cover).catch(() => undefined);
  if (!file || !wasStored) return;
  const { status } = await replaceFileUri(own, file, appName);
  if (status !== 'downloaded') return;
  noteArrival(file);
  await db.removeFromDownloads(cover).catch(() => {});
}

/** Brings a podcast's cover onto the device, unless one of the publisher's own files has its name. */
export const loadCover =
  (url: string, hasNewFeed: boolean, options: CachedFetchOptions): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    const own = selectOwnFileInPlace(getState(), url);
    if (own) return putBack(own, url, options);
    // Also that of a current feed, if it could not be had with it.
    if (hasNewFeed || !(await exists(buildLocalStaticFileUri(url) ?? ''))) {
      await fetchStaticFile(url, { ...options, online: true });
    }
  };
