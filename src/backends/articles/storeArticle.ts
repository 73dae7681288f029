import { dayjs } from '@/foundation/dayjs';
import { PUBDAY_FORMAT } from '@/foundation/days';
import { buildArticleUriByPubdayAndUuid, getImageFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import { getTempFolder, NO_EDITION } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { createUuid } from '@/platform/uuid';
import { setArticleData } from '@/store/slices/contentData';
import type { AppThunk } from '@/store/types';
import { type ArticleFetchResult, type ArticleReference, fetchArticle, hasArticleId } from './fetchArticle';

const log = applog.extend('articleData');

export type ArticleWish = {
  pubday: string | undefined;
  edition: string | undefined;
  reference: ArticleReference;
  channel: string | undefined;
  /** Has it fetched anew. */
  force: boolean;
  online: boolean | null | undefined;
};

/** Where the article's pictures belong is known when the article is on the device. */
type StoredArticle = {
  result: ArticleFetchResult | undefined;
  imageFolder?: string;
  /** Under which the article lies, maybe with a time. */
  day?: string;
};

/**
 * Sees to it that an article is on the device, and tells the store so. Its pictures are another matter. An article without
 * a day is filed under the day that it names itself, else under today.
 */
export const storeArticle =
  ({ pubday, edition, reference, channel, force, online }: ArticleWish): AppThunk<Promise<StoredArticle>> =>
  async (dispatch) => {
    if (!channel || !hasArticleId(reference)) return { result: undefined };
    const { uuid, fileUri, imageFolder } = reference;
    const day = pubday?.slice(0, 10);
    // Nobody else may find this file: it could be taken for another article.
    const temporary = day || fileUri ? undefined : `${getTempFolder()}article-${createUuid()}.json`;
    try {
      const file = fileUri ?? temporary ?? (await buildArticleUriByPubdayAndUuid(day, edition ?? NO_EDITION, uuid));
      const folder = imageFolder ?? (day && (await getImageFolder(day, edition ?? NO_EDITION)));
      const article = { reference, channel, pubday: day, edition, file, imageFolder: folder, force, online };
      const result = await dispatch(fetchArticle(article));
      if (!result || 'status' in result || !result.data) return { result };

      const { data } = result;
      const articleDay = day ?? data.pubday ?? dayjs().format(PUBDAY_FORMAT);
      if (temporary) {
        await documents.move(temporary, await buildArticleUriByPubdayAndUuid(articleDay, NO_EDITION, uuid));
      }
      dispatch(setArticleData(pubday ?? articleDay, channel, uuid, { pubday: data.pubday ?? articleDay }));
      return {
        result,
        imageFolder: folder ?? (await getImageFolder(articleDay.slice(0, 10), NO_EDITION)),
        day: temporary ? articleDay : pubday,
      };
    } catch (error) {
      log.error(`article ${uuid}: `, error);
      const message = error instanceof Error ? error.message : String(error);
      return { result: { status: 'failed', curArticleUrl: reference.href ?? '', message } };
    } finally {
      if (temporary) await documents.remove(temporary).catch(() => {});
    }
  };
