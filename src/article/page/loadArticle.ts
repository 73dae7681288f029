import { storeArticle } from '@/backends/articles/storeArticle';
import { buildArticleUriByPubdayAndUuid, getImageFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import { NO_EDITION } from '@/foundation/paths';
import type { ArticleObject, ArticleRef } from '@/foundation/records/article';
import { documents } from '@/platform/documents';
import type { AppThunk, RootState } from '@/store/types';

const log = applog.extend('ArticleView');

/** What names an article and its place on the device. */
export type ArticlePlace = {
  article: ArticleRef;
  /** Those from messages and links have none. */
  pubday: string | undefined;
  edition: string | undefined;
};

type Folder = { pubday: string; edition: string };

/** Where the article lies; one without a day under that which it got when it was stored. */
function selectFolder(state: RootState, { article, pubday, edition }: ArticlePlace): Folder | undefined {
  if (pubday) return { pubday: pubday.slice(0, 10), edition: edition || NO_EDITION };
  const stored = state.contentData.articlelist[article.uuid]?.pubday;
  return stored ? { pubday: stored.slice(0, 10), edition: NO_EDITION } : undefined;
}

/** The article's file; nothing while its day isn't known. */
export const findArticleFile =
  (place: ArticlePlace): AppThunk<Promise<string | undefined>> =>
  async (_dispatch, getState) => {
    const folder = selectFolder(getState(), place);
    const { fileUri, uuid } = place.article;
    return fileUri ?? (folder && buildArticleUriByPubdayAndUuid(folder.pubday, folder.edition, uuid));
  };

/** The folder of the article's pictures; nothing while its day isn't known. */
export const findImageFolder =
  (place: ArticlePlace): AppThunk<Promise<string | undefined>> =>
  async (_dispatch, getState) => {
    const folder = selectFolder(getState(), place);
    return place.article.imageFolder ?? (folder && getImageFolder(folder.pubday, folder.edition));
  };

export const readArticleFile =
  (place: ArticlePlace): AppThunk<Promise<ArticleObject | undefined>> =>
  async (dispatch) => {
    let file: string | undefined;
    try {
      file = await dispatch(findArticleFile(place));
      const record: unknown = file && JSON.parse(await documents.readText(file));
      if (typeof record === 'object' && record !== null) return record as ArticleObject;
    } catch (error) {
      log.error(`could not read local file ${file}: `, error);
    }
    return undefined;
  };

type Options = ArticlePlace & { channel: string | undefined; online: boolean | null | undefined; force: boolean };

/**
 * The article from its file, or from the server when there is none that can be read. `force` asks the server first.
 * Nothing when it can't be had. Its pictures come by themselves.
 */
export const loadArticle =
  ({ channel, online, force, ...place }: Options): AppThunk<Promise<ArticleObject | undefined>> =>
  async (dispatch, getState) => {
    const { article, pubday, edition } = place;
    const isLoaded = () => getState().contentData.articlelist[article.uuid]?.articleLoaded === true;
    const read = async () => (article.read ? { ...article } : dispatch(readArticleFile(place)));
    const stored = isLoaded() && !force ? await read() : undefined;
    if (stored) return stored;
    await dispatch(storeArticle({ pubday, edition, reference: article, channel, force, online }));
    return isLoaded() ? read() : undefined;
  };
