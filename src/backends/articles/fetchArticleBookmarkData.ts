/*
 * Fetches a bookmarked article into the bookmark folder, then its pictures, and puts it into the
 * store last. The fetch itself is the one that other articles use, with another file and image
 * folder. Failures come back as a result and aren't thrown.
 */
import { buildBookmarkUri, getBookmarkImageFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import type { BookmarkEntry } from '@/foundation/records/bookmark';
import { setArticleData } from '@/store/slices/contentData';
import type { AppThunk } from '@/store/types';
import { type ArticleFetchResult, fetchArticle, hasArticleId } from './fetchArticle';
import { fetchArticleImages } from './fetchArticleImages';

const log = applog.extend('articleData');

/** Sees to it that a bookmarked article is on the device, in the folder that outlives its edition. */
export const fetchArticleBookmarkData =
  (
    bookmark: BookmarkEntry,
    channel: string | undefined,
    force: boolean,
    online: boolean | null | undefined,
  ): AppThunk<Promise<ArticleFetchResult | undefined>> =>
  async (dispatch) => {
    // The bookmark's own list of pictures stays out of the reference that the backend gets.
    const { mediadata: _images, ...reference } = bookmark;
    if (!channel) log.error('channel undefined!');
    if (!channel || !hasArticleId(reference)) return undefined;
    const { uuid, pubday, edition } = reference;
    log.info(`fetching bookmark article ${uuid}`);
    try {
      const file = await buildBookmarkUri(uuid);
      const imageFolder = await getBookmarkImageFolder();
      const article = { reference, channel, pubday, edition, file, imageFolder, force, online };
      const result = await dispatch(fetchArticle(article));
      // A failed result has no data, and neither has an unreadable file while offline; both go
      // back to the caller as they are.
      if (result && 'data' in result && result.data) {
        // Awaited first, so the store gets the article after its pictures were dealt with.
        await dispatch(fetchArticleImages(imageFolder, uuid, result.data, force, online));
        dispatch(setArticleData('bookmark', channel, uuid, result.data));
      }
      return result;
    } catch (error) {
      log.error(`bookmark ${uuid}: `, error);
      return { status: 'failed', curArticleUrl: bookmark.href ?? '', message: String(error) };
    }
  };
