/*
 * Loads an article's pictures side by side into one folder, then marks them in the store as
 * loaded. Each picture catches its own failure, so the mark is set even when some are missing.
 */
import { selectPictureUrl } from '@/config/accessors/epaperUrl';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { noteArrival } from '@/files/arrivals';
import { fetchToFileUri, replaceFileUri } from '@/files/cachedFetch/fetchToFile';
import { applog } from '@/foundation/log/applog';
import { pathSegment } from '@/foundation/pathSegment';
import { getFilenameByUrl } from '@/foundation/paths';
import type { ArticleMedia, ArticleObject } from '@/foundation/records/article';
import { setArticleImagePreviewLoaded } from '@/store/slices/contentData';
import type { AppThunk } from '@/store/types';
import { imageUrlWithExtension } from './imageUrlWithExtension';

const log = applog.extend('articleData');

/** Other pictures came with their article, if at all. */
export const canBeFetched = ({ type, url, source }: ArticleMedia): boolean =>
  Boolean(url && (type === 'image' || source));

/** Fetches the article's pictures that are missing, or with `force` all of them. A picture that fails is left out. */
export const fetchArticleImages =
  (
    folder: string,
    uuid: string,
    { mediadata = [], pubday }: Pick<ArticleObject, 'mediadata' | 'pubday'>,
    force: boolean,
    online: boolean | null | undefined,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Without `force`, an unknown connection counts as none. Leaving here also leaves the mark in
    // the store unset.
    if ((online !== true && !force) || mediadata.length === 0) return;
    const state = getState();
    const { appName } = selectRequestSettings(state);
    const fetchImage = async ({ url = '', source }: ArticleMedia) => {
      try {
        // The name comes from `url` even where `source` is what gets loaded. An ending is added if
        // need be: `foto` becomes `foto.jpg`, `foto.png` stays.
        const file = folder + pathSegment(imageUrlWithExtension(getFilenameByUrl(url)));
        const address = source ?? selectPictureUrl(state, url);
        const { status, message } = await (force ? replaceFileUri : fetchToFileUri)(address, file, appName);
        // A failed download comes back as a status; thrown, it ends in the same log line as other
        // errors.
        if (status === 'failed') throw new Error(message);
        if (status === 'downloaded') noteArrival(file);
      } catch (error) {
        log.error(`error during loading image for article ${uuid}: `, error);
      }
    };
    // Cannot reject over a single picture, since `fetchImage` catches what goes wrong.
    await Promise.all(mediadata.filter(canBeFetched).map(fetchImage));
    dispatch(setArticleImagePreviewLoaded(pubday, uuid, true));
  };
