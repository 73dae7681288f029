import { exists } from '@/foundation/folders/makeFolder';
import { applog } from '@/foundation/log/applog';
import type { ArticleObject, ArticleRef } from '@/foundation/records/article';
import { documents } from '@/platform/documents';
import { HttpError } from '@/platform/http/httpError';
import type { AppThunk } from '@/store/types';
import { selectBackend } from '../backends';
import { zarn } from '../zarn/backend';
import { selectArticleUrl } from './articleUrl';

const log = applog.extend('articleData');

/** What names an article: an entry of the reader's list, a page box or a bookmark. */
export type ArticleReference = Partial<ArticleRef>;

export type ArticleFetchResult =
  | { channel: string; uuid: string; data: ArticleObject | undefined }
  | {
      status: 'failed';
      curArticleUrl: string;
      message: string;
      /** With which the server refused; 0 when it didn't answer, absent when the fault lies elsewhere. */
      httpStatus?: number;
    };

/** Only such an id can name a file. */
export const hasArticleId = (reference: ArticleReference): reference is ArticleReference & { uuid: string } =>
  Boolean(reference.uuid) && !reference.uuid?.includes('/');

export type ArticleToFetch = {
  reference: ArticleReference & { uuid: string };
  channel: string;
  pubday: string | undefined;
  edition: string | undefined;
  file: string;
  imageFolder: string | undefined;
  force: boolean;
  online: boolean | null | undefined;
};

async function readStoredArticle(file: string): Promise<ArticleObject | undefined> {
  try {
    return JSON.parse(await documents.readText(file));
  } catch (error) {
    log.warn(`error parsing JSON file ${file}: `, error);
    return undefined;
  }
}

/** The article from its file, or from the server into its file; nothing when it is neither here nor to be had. */
export const fetchArticle =
  ({ force, online, channel, ...article }: ArticleToFetch): AppThunk<Promise<ArticleFetchResult | undefined>> =>
  async (dispatch, getState) => {
    const { reference, file } = article;
    const { uuid } = reference;
    if (!force && (await exists(file))) {
      log.debug(`ArticleData file exists: ${file}`);
      const data = await readStoredArticle(file);
      // A file that can't be read is fetched again as soon as that is possible.
      if (data || online !== true) return { channel, uuid, data };
    }
    if (online !== true) return undefined;

    const state = getState();
    const url = selectArticleUrl(state, reference, channel);
    const failed = (message: string, httpStatus?: number) =>
      ({ status: 'failed', curArticleUrl: url ?? '', message, httpStatus }) as const;
    try {
      const backend = selectBackend(state) ?? zarn;
      const result = await dispatch(backend.fetchArticle({ ...article, url }));
      if (!result) {
        log.error(`responseStatus: failed, ${url}`);
        return failed('ResponseStatus: failed');
      }
      if (result.article && !result.isStored) {
        await documents.write(file, JSON.stringify(result.article));
        log.info(`article file created: ${file}.`);
      }
      return { channel, uuid, data: result.article };
    } catch (error) {
      log.error(`error reading article ${url}: `, error);
      const message = error instanceof Error ? error.message : 'ResponseStatus unknown exception';
      return failed(message, error instanceof HttpError ? error.status : undefined);
    }
  };
