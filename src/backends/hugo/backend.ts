/*
 * Describes a Hugo server to the rest of the app through the common backend interface. The thunks
 * written here take server name, request settings and token from the state at the time of the call
 * and pass them on as plain arguments. The token is read but not fetched, so it has to be in the
 * state before a request is made. Larger parts such as search, page lists and unpacking are
 * imported when first needed.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { deletePageData } from '@/store/slices/contentData';
import type { Backend } from '../backend';
import { later } from '../later';
import type { PageListRequest } from '../pageList/runPageListStep';
import { commonTraits } from '../serverTraits';
import { loadHugoEditionData } from './loadHugoEditionData';
import { loadHugoEditions } from './loadHugoEditions';
import { loadHugoPaperConfig } from './loadHugoPaperConfig';
import { supplements } from './supplements';
import { token } from './token';

/**
 * The traits listed after commonTraits win over common ones of the same name, so the spread has to
 * stay first.
 */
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

  // Newest and oldest count days back, while the loader gets days relative to today, the earlier
  // one first. Newest 1 and oldest 30 become -30 and -1.
  loadIssueDays: (editions, newest, oldest) => async (_dispatch, getState) => {
    const state = getState();
    const { timeout } = selectRequestSettings(state);
    const servername = selectConfig(state, 'epaper.servername') ?? '';
    return loadHugoEditions(editions, -oldest, -newest, timeout, servername, state.hugoReducer.jwt);
  },

  fetchPageList: later(async () => {
    // The module is imported on demand, and the wrapper spreads the request object over the
    // loader's positional arguments, whose order matters.
    const { fetchHugoPageList } = await import('./fetchHugoPageList');
    return ({ pubday, edition, usePdf, signal, online, setReadingEditionData, paper }: PageListRequest) =>
      fetchHugoPageList(pubday, edition, usePdf, signal, online, setReadingEditionData, paper);
  }),

  loadInlay: (inlay, online, signal) => async (dispatch, getState) => {
    // Neither import depends on the other, so they run side by side.
    const [{ getAndLoadHugoInlayData }, { defaultPageKeys }] = await Promise.all([
      import('./getAndLoadHugoInlayData'),
      import('./pages'),
    ]);
    // Read after the imports, so that the token and settings are those in force when the request
    // starts, not those from before the wait.
    const state = getState();
    const { timeout, appName } = selectRequestSettings(state);
    // An unknown connection is passed as null, not undefined. The last argument lets the loader
    // remove the data of single pages, which are filed under the inlay's publication day.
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
      ({ id }) => dispatch(deletePageData(inlay.publicationDay, id)),
    );
  },

  loadSearch: () => import('./search').then(({ search }) => search),

  loadMostViewed: (url) => async (dispatch) => {
    const { getMostViewedList } = await import('./getMostViewedList');
    return dispatch(getMostViewedList(url));
  },

  async unpackPage(...page) {
    // The arguments go through unchanged, so the signature is that of unpackHugoZip.
    const { unpackHugoZip } = await import('./unpackHugoZip');
    return unpackHugoZip(...page);
  },

  fetchArticle:
    ({ reference, pubday, edition, file, imageFolder }) =>
    async (_dispatch, getState) => {
      const state = getState();
      const { timeout } = selectRequestSettings(state);
      const { downloadHugoArticle } = await import('./downloadHugoArticle');
      // The order of fallbacks differs: for the edition the caller's value comes before the
      // reference's and the main edition is last, while for the day the reference comes first. The
      // server name is joined directly to "editions/", so it has to end in a slash.
      const article = await downloadHugoArticle(
        selectConfig(state, 'epaper.servername') ?? '',
        edition ?? reference.edition ?? state.settingsReducer.mainEdition?.name ?? '',
        reference.pubday ?? pubday,
        reference.uuid,
        state.hugoReducer.jwt,
        timeout,
        { file, imageFolder },
      );
      // The download writes the article's file itself, which is what isStored tells the caller.
      return { article, isStored: true };
    },
};
