import type { ArticleRef } from '@/foundation/records/article';
import type { AppThunk } from '@/store/types';
import { selectArticleConfig } from '../articleConfig';
import { type ArticleImageEntry, listArticleImages } from './listArticleImages';
import { findImageFolder, readArticleFile } from './loadArticle';

/** The pictures that the article's file names, whether they are on the device already or not. */
export const listStoredImages =
  (article: ArticleRef): AppThunk<Promise<ArticleImageEntry[]>> =>
  async (_dispatch, getState) => {
    const [record, folder] = await Promise.all([readArticleFile(article), findImageFolder(article)]);
    const { elementSettings } = selectArticleConfig(getState()) ?? {};
    return record && folder ? listArticleImages(record, elementSettings, folder, Boolean(article.imageFolder)) : [];
  };
