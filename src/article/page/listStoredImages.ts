import type { AppThunk } from '@/store/types';
import { selectArticleConfig } from '../articleConfig';
import { type ArticleImageEntry, listArticleImages } from './listArticleImages';
import { type ArticlePlace, findImageFolder, readArticleFile } from './loadArticle';

/** The pictures that the article's file names, whether they are on the device already or not. */
export const listStoredImages =
  (place: ArticlePlace): AppThunk<Promise<ArticleImageEntry[]>> =>
  async (dispatch, getState) => {
    const [article, folder] = await Promise.all([dispatch(readArticleFile(place)), dispatch(findImageFolder(place))]);
    const { elementSettings } = selectArticleConfig(getState()) ?? {};
    return article && folder
      ? listArticleImages(article, elementSettings, folder, Boolean(place.article.imageFolder))
      : [];
  };
