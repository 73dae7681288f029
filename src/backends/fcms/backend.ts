/*
 * Fits the fCMS server to the `Backend` form. Most loaders are handed on as they are, while issue
 * days and articles are put together here from a request and a conversion. The code for page lists
 * and for the search is imported only when called for.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { fetchFile } from '@/files/cachedFetch/fetchFile';
import { batch } from '@/store/batch';
import { addFcmsSupplements } from '@/store/slices/fcmsReducer';
import type { Backend } from '../backend';
import { later } from '../later';
import type { PageListRequest } from '../pageList/runPageListStep';
import { renewTicket } from '../renewTicket';
import { commonTraits } from '../serverTraits';
import { getArticleObjectFromJson } from './article';
import { loadfCMSEditionData } from './loadfCMSEditionData';
import { loadfCMSEditions } from './loadfCMSEditions';
import { loadfCMSPaperConfig } from './loadfCMSPaperConfig';
import { registerPushToken } from './registerPushToken';
import { selectSupplements } from './supplements';

export const fcms: Backend = {
  traits: {
    ...commonTraits,
    editionsFollow: 'servername',
    listsOneEdition: true,
    titledLast: 'first',
    hits: 'articles',
    searchesPeriods: true,
    packsIssues: false,
    hasVersionRow: true,
  },
  registerDevice: registerPushToken,
  selectSupplements,
  loadPaperConfig: loadfCMSPaperConfig,
  loadEditionData: loadfCMSEditionData,

  loadIssueDays: (editions, newest, oldest) => async (dispatch, getState) => {
    const state = getState();
    const { timeout, appName } = selectRequestSettings(state);
    const servername = selectConfig(state, 'epaper.servername') ?? '';
    // `loadfCMSEditions` takes its days with the opposite sign and the oldest first: 14 and 43
    // days back become -43 and -14.
    const result = await loadfCMSEditions(editions, -oldest, -newest, timeout, servername, appName);
    batch(() => {
      for (const supplement of result.fcmsSupplements) {
        dispatch(addFcmsSupplements(supplement.edition ?? '', supplement.pubday, supplement));
      }
    });
    // The supplements came in the same answer and have gone into the store above; callers need
    // just the days.
    return result;
  },

  fetchPageList: later(async () => {
    const { fetchfCMSPageList } = await import('./fetchfCMSPageList');
    return ({ pubday, edition, usePdf, signal, online, setReadingEditionData, paper }: PageListRequest) =>
      fetchfCMSPageList(pubday, edition, usePdf, signal, online, setReadingEditionData, paper);
  }),

  loadSearch: () => import('./search').then(({ search }) => search),

  fetchArticle:
    ({ url }) =>
    async (dispatch, getState) => {
      if (!url) return undefined;
      const result = await fetchFile(url, {
        ...selectRequestSettings(getState()),
        type: 'json',
        // The renewal isn't waited for, so this call doesn't depend on how it ends.
        onInvalidTicket: () => void dispatch(renewTicket()),
      });
      // Passes on the cause itself, so that callers can tell an `HttpError` from other failures.
      if (result.status === 'failed') throw result.cause;
      return { article: getArticleObjectFromJson(result.content) };
    },
};
