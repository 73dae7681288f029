/*
 * Stores the article first and then fetches its pictures, because the folder for them comes back
 * from `storeArticle`. The caller gets the article's result alone and learns nothing of pictures
 * that failed.
 */
import type { AppThunk } from '@/store/types';
import type { ArticleFetchResult, ArticleReference } from './fetchArticle';
import { fetchArticleImages } from './fetchArticleImages';
import { storeArticle } from './storeArticle';

/** Sees to it that an article and its pictures are on the device. `force` fetches them anew. */
export const fetchArticleData =
  (
    pubday: string | undefined,
    edition: string | undefined,
    reference: ArticleReference,
    channel: string | undefined,
    force: boolean,
    online: boolean | null | undefined,
  ): AppThunk<Promise<ArticleFetchResult | undefined>> =>
  async (dispatch) => {
    const wish = { pubday, edition, reference, channel, force, online };
    const { result, imageFolder } = await dispatch(storeArticle(wish));
    // A failed article comes back without a folder, so no pictures are asked for.
    if (imageFolder && result && 'data' in result && result.data) {
      await dispatch(fetchArticleImages(imageFolder, result.uuid, result.data, force, online));
    }
    return result;
  };
