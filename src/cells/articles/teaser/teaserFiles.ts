/*
 * Brings the pictures and videos of online articles into the image folder of their day and tells a
 * listener where the file is. Both loaders share loadFile and differ in how they complete the
 * address and name the file. The listener may be called twice: with false while the file is
 * absent, then with its place once the fetch has worked.
 */
import { selectMediaUrl, selectPictureUrl } from '@/config/accessors/epaperUrl';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { fetchToFileUri } from '@/files/cachedFetch/fetchToFile';
import { buildImageUriByFolderAndUrl, getImageFolder } from '@/foundation/folders/filePaths';
import { exists } from '@/foundation/folders/makeFolder';
import { applog } from '@/foundation/log/applog';
import { getFilenameByUrl } from '@/foundation/paths';
import type { AppThunk } from '@/store/types';

const log = applog.extend('GridArticle');

/** Online articles are filed under this edition of their day. */
const EDITION = 'dyn';

const pictureEnding = /\.(png|PNG|jpe?g|JPE?G)/;

/** Servers give pictures out under names that say nothing of their kind. */
export function pictureName(address: string): string {
  const name = getFilenameByUrl(address);
  // "pic" becomes "pic.png" and "photo.JPG" stays. An empty name stays empty rather than becoming
  // ".png".
  return !name || pictureEnding.test(name) ? name : `${name}.png`;
}

/** Hears of the file on the device, and of false while there is none. */
type Listener = (file: string | false) => void;

type ToUrl = typeof selectPictureUrl | typeof selectMediaUrl;

const loadFile =
  (address: string, toUrl: ToUrl, name: string, day: string, tell: Listener): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    try {
      const file = buildImageUriByFolderAndUrl(await getImageFolder(day, EDITION), name);
      // A file that is already there isn't announced yet; the listener hears of it after the fetch
      // below has answered.
      if (!(await exists(file))) tell(false);
      const url = toUrl(getState(), address) ?? '';
      const { status, message } = await fetchToFileUri(url, file, selectRequestSettings(getState()).appName);
      if (status !== 'failed') return tell(file);
      log.error(`error loading image: ${JSON.stringify({ status, message, name })}`);
    } catch (error) {
      // An error thrown on the way, for example while the folder is prepared, ends here, so
      // callers can leave the promise unawaited.
      log.warn(`${name} can't be kept: `, error);
      tell(false);
    }
  };

export const loadTeaserImage = (address: string, day: string, tell: Listener) =>
  loadFile(address, selectPictureUrl, pictureName(address), day, tell);

/**
 * The name is kept as the address gives it, since the added ".png" is for pictures only.
 */
export const loadTeaserVideo = (address: string, day: string, tell: Listener) =>
  loadFile(address, selectMediaUrl, getFilenameByUrl(address), day, tell);
