import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import type { Backend } from '../backend';
import { commonTraits } from '../serverTraits';
import { downloadHugoArticle } from './downloadHugoArticle';
import { fetchHugoPageList } from './fetchHugoPageList';
import { getAndLoadHugoInlayData } from './getAndLoadHugoInlayData';
import { loadHugoEditionData } from './loadHugoEditionData';
import { loadHugoEditions } from './loadHugoEditions';
import { loadHugoPaperConfig } from './loadHugoPaperConfig';
import { defaultPageKeys } from './pages';
import { supplements } from './supplements';
import { token } from './token';
import { unpackHugoZip } from './unpackHugoZip';

export const hugo: Backend = {
  traits: {
    ...commonTraits,
    listsOneEdition: true,
    hasTitlesApart: true,
    hits: 'pages',
    searchesPeriods: true,
    searchesEditions: true,
  },
  token,
  supplements,
  loadPaperConfig: loadHugoPaperConfig,
  loadEditionData: loadHugoEditionData,

  loadIssueDays: (editions, newest, oldest) => async (_dispatch, getState) => {
    const state = getState();
    const { timeout } = selectRequestSettings(state);
    const servername = selectConfig(state, 'epaper.servername') ?? '';
    const result = await loadHugoEditions(editions, -oldest, -newest, timeout, servername, state.hugoReducer.jwt);
    return result.isComplete || result.publicationList.length > 0 ? result.publicationList : undefined;
  },

  fetchPageList: ({ pubday, edition, usePdf, signal, online, setReadingEditionData, paper }) =>
    fetchHugoPageList(pubday, edition, usePdf, signal, online, setReadingEditionData, paper),

  loadInlay: (inlay, online, signal) => async (_dispatch, getState) => {
    const state = getState();
    const { timeout, appName } = selectRequestSettings(state);
    return getAndLoadHugoInlayData(
      inlay,
      signal,
      selectConfig(state, 'epaper.servername') ?? '',
      state.hugoReducer.jwt,
      timeout,
      state.session.usePdf,
      selectConfig(state, 'epaper.pageKeys') ?? defaultPageKeys,
      { isInternetReachable: online ?? null },
      appName,
    );
  },

  loadSearch: () => import('./search').then(({ search }) => search),

  loadMostViewed: (url) => async (dispatch) => {
    const { getMostViewedList } = await import('./getMostViewedList');
    return dispatch(getMostViewedList(url));
  },

  unpackPage: unpackHugoZip,

  fetchArticle:
    ({ reference, pubday, edition, file, imageFolder }) =>
    async (_dispatch, getState) => {
      const state = getState();
      const { timeout, appName } = selectRequestSettings(state);
      const article = await downloadHugoArticle(
        selectConfig(state, 'epaper.servername') ?? '',
        edition ?? reference.edition ?? state.settingsReducer.mainEdition?.name ?? '',
        reference.pubday ?? pubday,
        reference.uuid,
        state.hugoReducer.jwt,
        timeout,
        appName,
        { file, imageFolder },
      );
      return { article, isStored: true };
    },
};
