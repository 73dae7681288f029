/*
 * Brings one cover from the server to the device and records the outcome in the edition list.
 * loadCover joins a fetch of the same file that is already running or starts fetchCover, which
 * works out the address, limits forced repeats and throws away what is no picture. Two maps at
 * module level, both keyed by the cover's file, hold the running fetches and the counts of
 * repeats; they last as long as the app runs.
 */
import { selectServer } from '@/backends/backends';
import { selectConfig } from '@/config/accessors/configValue';
import { getEpaperUrl } from '@/config/accessors/epaperUrl';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { fetchToFileUriDB } from '@/files/cachedFetch/fetchToFile';
import { makeFolder } from '@/foundation/folders/makeFolder';
import { applog } from '@/foundation/log/applog';
import { getEditionPreviewFile, getEditionPreviewFolder } from '@/foundation/paths';
import type { PreviewRequest } from '@/foundation/records/queues';
import { documents } from '@/platform/documents';
import { batch } from '@/store/batch';
import { incrEditionPreviewLoaded, setCheckEditionPreview } from '@/store/slices/editionlist';
import type { AppThunk, RootState } from '@/store/types';
import { tellFileKind } from '../tellFileKind';

const log = applog.extend('PublicationPreviewLoader');

/** A picture that stays unreadable is fetched so often again. */
const MOST_REFETCHES = 2;
const refetches = new Map<string, number>();

const underWay = new Map<string, Promise<boolean>>();

/**
 * Only servers with cover paths need the address put together from the configured server names;
 * for others it is used as it came.
 */
function selectCoverUrl(state: RootState, previewUrl: string | undefined): string | undefined {
  if (!selectServer(state).hasCoverPaths) return previewUrl;
  const epaperServername = selectConfig(state, 'epaper.servername');
  return getEpaperUrl(epaperServername, selectConfig(state, 'servername'), undefined, previewUrl);
}

function isWorthFetching(file: string, force: boolean | undefined): boolean {
  // Forced requests count up and an unforced one sets the count back to 0. After a plain fetch,
  // forced ones give 1 and 2, which pass, and then 3, which is refused.
  const count = force ? (refetches.get(file) ?? 0) + 1 : 0;
  refetches.set(file, count);
  return count <= MOST_REFETCHES;
}

const fetchCover =
  (request: PreviewRequest, file: string, online: boolean | null | undefined): AppThunk<Promise<boolean>> =>
  async (_dispatch, getState) => {
    const { publDate, edition, previewUrl, force } = request;
    const url = selectCoverUrl(getState(), previewUrl);
    // The address is checked first, so a request without one doesn't use up a repeat.
    if (!url || !isWorthFetching(file, force)) return false;
    await makeFolder(getEditionPreviewFolder(publDate, edition));
    // With the old file gone, the server can't be asked merely whether it is still current. A
    // failed removal is logged and the fetch goes on.
    if (force) await documents.remove(file).catch((error) => log.warn(`${file}: `, error));
    const { status, beginning } = await fetchToFileUriDB(url, file, {
      ...selectRequestSettings(getState()),
      online,
      verbose: true,
    });
    log[status === 'failed' ? 'warn' : 'debug'](`cover ${edition}/${publDate}: ${status}, ${url}`);
    if (status === 'up2date') return true;
    if (status !== 'downloaded') return false;
    if (tellFileKind(beginning) === 'picture') return true;
    log.warn(`cover ${edition}/${publDate} is no picture: ${url}`);
    // The file has to go, or the next look-up would find it and take it for a cover.
    await documents.remove(file);
    return false;
  };

/** Puts an edition's cover on the device. The edition waits for it, and learns also that there is none. */
export const loadCover =
  (request: PreviewRequest, online: boolean | null | undefined): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { publDate, edition, editionUuid, previewUuid } = request;
    let hasCover = false;
    try {
      const file = getEditionPreviewFile(publDate, edition, previewUuid);
      // Runs can overlap when the app comes back: one fetch of a file serves both.
      const fetching = underWay.get(file) ?? dispatch(fetchCover(request, file, online));
      // Entered before anything is awaited, so a second call for the file finds it. It is taken
      // out again on success and failure alike, which lets a later request fetch anew.
      underWay.set(file, fetching);
      hasCover = await fetching.finally(() => underWay.delete(file));
    } catch (error) {
      log.error('error during loading preview: ', error);
    }
    batch(() => {
      if (hasCover) dispatch(incrEditionPreviewLoaded(publDate, edition, editionUuid, previewUuid));
      // Is dispatched after a failure as well, since the edition would otherwise go on waiting.
      // The batch keeps both changes together.
      dispatch(setCheckEditionPreview(publDate, edition, editionUuid, false));
    });
  };
