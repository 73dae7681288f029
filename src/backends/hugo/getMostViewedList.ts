import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { getImageFolder } from '@/foundation/folders/filePaths';
import { getUserAgentHeaders } from '@/foundation/headers';
import { applog } from '@/foundation/log/applog';
import { printTimeUsedLog } from '@/foundation/log/printTimeUsedLog';
import type { SearchState } from '@/foundation/records/search';
import { sendHttpRequest } from '@/platform/http';
import type { AppThunk } from '@/store/types';
import { fetchArticleImages } from '../articles/fetchArticleImages';
import { asList, type OneOrMany } from '../asList';
import { downloadHugoArticle } from './downloadHugoArticle';

const log = applog.extend('useSearchResult');

type TopArticle = { hugo_plus_edition_id?: string; pub_date?: string; article_id?: string };

const getTopList =
  (url: string): AppThunk<Promise<TopArticle[]>> =>
  async (_dispatch, getState) => {
    const { timeout, appName } = selectRequestSettings(getState());
    const startTime = Date.now();
    try {
      const headers = getUserAgentHeaders(appName, { Accept: 'application/xml' });
      const response = await sendHttpRequest({ url, headers, timeout, retries: 3 });
      const { parseXml } = await import('@/foundation/parseXml');
      printTimeUsedLog(log, response, url, startTime);
      const { toplist } = parseXml(response.text) as { toplist?: { item?: OneOrMany<TopArticle> } | '' };
      return toplist ? asList(toplist.item) : [];
    } catch (error) {
      log.error(`could not read url ${url}: `, error);
      return [];
    }
  };

/** The articles of a top list, put on the device. What can't be had is left out. */
export const getMostViewedList =
  (url: string): AppThunk<Promise<SearchState>> =>
  async (dispatch, getState) => {
    const items = await dispatch(getTopList(url));
    if (items.length === 0) log.warn('no top articles found!');
    const state = getState();
    const { timeout } = selectRequestSettings(state);
    const servername = selectConfig(state, 'epaper.servername') ?? '';
    const load = async ({ hugo_plus_edition_id: edition, pub_date: day, article_id: uuid }: TopArticle) => {
      if (!edition || !uuid) return undefined;
      try {
        const article = await downloadHugoArticle(servername, edition, day, uuid, state.hugoReducer.jwt, timeout);
        // The list does without them, the article doesn't when it is read later.
        if (article?.pubday) {
          const folder = await getImageFolder(article.pubday, edition);
          void dispatch(fetchArticleImages(folder, uuid, article, false, true));
        }
        return article;
      } catch (error) {
        log.warn(`most viewed article ${uuid}: `, error);
        return undefined;
      }
    };
    const articles = await Promise.all(items.map(load));
    return { result: [], articleList: articles.filter((article) => article !== undefined), busy: false };
  };
