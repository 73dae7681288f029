import { storeArticle } from '@/backends/articles/storeArticle';
import { buildArticleUriByPubdayAndUuid, getImageFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import { NO_EDITION } from '@/foundation/paths';
import type { ArticleObject, ArticleRef } from '@/foundation/records/article';
import { documents } from '@/platform/documents';
import type { AppThunk } from '@/store/types';
import { findStoredIssue } from './findStoredIssue';

const log = applog.extend('ArticleView');

/** The article's file; nothing while its day isn't known. */
export async function findArticleFile({ fileUri, uuid, pubday, edition }: ArticleRef): Promise<string | undefined> {
  return fileUri ?? (pubday ? buildArticleUriByPubdayAndUuid(pubday, edition || NO_EDITION, uuid) : undefined);
}

/** The folder of the article's pictures; nothing while its day isn't known. */
export async function findImageFolder({ imageFolder, pubday, edition }: ArticleRef): Promise<string | undefined> {
  return imageFolder ?? (pubday ? getImageFolder(pubday.slice(0, 10), edition || NO_EDITION) : undefined);
}

export async function readArticleFile(article: ArticleRef): Promise<ArticleObject | undefined> {
  let file: string | undefined;
  try {
    file = await findArticleFile(article);
    const record: unknown = file && JSON.parse(await documents.readText(file));
    if (typeof record === 'object' && record !== null) return record as ArticleObject;
  } catch (error) {
    log.error(`could not read local file ${file}: `, error);
  }
  return undefined;
}

export type LoadedArticle = {
  articleData: ArticleObject;
  /** The entry of the reader's list with the issue that the article turned out to belong to. */
  article: ArticleRef;
};

type Options = { article: ArticleRef; channel: string | undefined; online: boolean | null | undefined; force: boolean };

const loadFromPlace =
  ({ article, channel, online, force }: Options): AppThunk<Promise<LoadedArticle | undefined>> =>
  async (dispatch, getState) => {
    const isLoaded = () => getState().contentData.articlelist[article.uuid]?.articleLoaded === true;
    const read = async (place: ArticleRef) => {
      const articleData = place.read ? { ...place } : await readArticleFile(place);
      return articleData && { articleData, article: place };
    };
    const stored = isLoaded() && !force ? await read(article) : undefined;
    if (stored) return stored;
    const { pubday, edition } = article;
    const { day } = await dispatch(storeArticle({ pubday, edition, reference: article, channel, force, online }));
    return isLoaded() ? read({ ...article, pubday: pubday || day }) : undefined;
  };

/** Where an article without an issue can be had, the best place first. */
const findPlaces =
  ({ article, online }: Options): AppThunk<Promise<ArticleRef[]>> =>
  async (dispatch, getState) => {
    const issue = await dispatch(findStoredIssue(article));
    if (!issue) return [article];
    const stored = { ...article, ...issue };
    const isLoaded = getState().contentData.articlelist[article.uuid]?.articleLoaded;
    if (issue.edition || isLoaded) return [stored, article];
    // An online article may have been written on since it was read, maybe days ago.
    return typeof online === 'boolean' ? [article, stored] : [article];
  };

/** The article itself may name the time, too. */
function addTime({ article, articleData }: LoadedArticle): LoadedArticle {
  const { pubday } = articleData;
  return { articleData, article: pubday?.startsWith(article.pubday ?? '') ? { ...article, pubday } : article };
}

/**
 * The article from its file, or from the server when there is none that can be read. `force` asks the server first.
 * Nothing when it can't be had. Its pictures come by themselves.
 */
export const loadArticle =
  (options: Options): AppThunk<Promise<LoadedArticle | undefined>> =>
  async (dispatch) => {
    const { pubday, fileUri } = options.article;
    if (pubday) return dispatch(loadFromPlace(options));
    for (const article of fileUri ? [options.article] : await dispatch(findPlaces(options))) {
      const loaded = await dispatch(loadFromPlace({ ...options, article }));
      if (loaded) return addTime(loaded);
    }
    return undefined;
  };
