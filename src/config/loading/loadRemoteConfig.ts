import { fetchJsonFile } from '@/files/cachedFetch/fetchDocument';
import { isObject } from '@/foundation/deepMerge';
import { applog } from '@/foundation/log/applog';
import type { JsonRecord } from '@/foundation/records/document';
import { handsOff } from '@/foundation/touch';
import { batch } from '@/store/batch';
import { setConfig } from '@/store/sharedActions';
import {
  setConfigLoaded,
  setConfigLoadingError,
  setConfigLoadingState,
  setLoadConfigData,
  setLoadConfigUrl,
} from '@/store/slices/config';
import type { AppThunk, RootState } from '@/store/types';
import { buildConfig, hasTabs } from './buildConfig';
import { canServe } from './canServe';
import { checkFormat } from './checkFormat';
import type { Online } from './fetchConfigDocument';
import { fetchIncludeEntries } from './fetchIncludeEntries';
import { PATIENCE } from './patience';
import { selectRequestSettings } from './requestSettings';

const log = applog.extend('loadRemoteConfig');

const NO_CONNECTION = 'no internet connection';

/**
 * Loads `config.json`. A failed load never touches the configuration that is in use, and the app goes on with it. So it
 * does when the server is slow: the load has then ended, and `onLateNews` tells of a change that comes after all.
 *
 * An update of the app may bring another address to ask at. It is taken into use together with the first configuration
 * from there, since all that the one in use names lies beside its own address.
 */
export const loadRemoteConfig =
  (online: Online, onLateNews: () => void = () => {}, serverUrl?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { loadConfigUrl, data } = getState().config;
    const url = (online === true && serverUrl) || loadConfigUrl;
    log.info(`loadRemoteConfig configUrl: ${url}`);
    if (url && (online === true || !isObject(data))) await dispatch(download(url, online, onLateNews));
    else if (url) await dispatch(takeCopy(url));
    else if (online !== true) dispatch(goOn(NO_CONNECTION));
  };

/** Ends a load without a new configuration: the stored one, if there is one, counts as loaded. */
const goOn =
  (error?: string): AppThunk =>
  (dispatch, getState) =>
    batch(() => {
      if (error) dispatch(setConfigLoadingError(error));
      dispatch(setConfigLoaded(isObject(getState().config.data)));
      dispatch(setConfigLoadingState(false));
      dispatch(setLoadConfigData(false));
    });

/** The state in which a document is used that comes from this address. */
const withConfig = (state: RootState, loadConfigUrl: string, data = state.config.data): RootState => ({
  ...state,
  config: { ...state.config, loadConfigUrl, data },
});

/** Puts a document into use. False when it is the one in use already. Its load may have ended before, when it is late. */
const apply =
  (document: JsonRecord, online: Online, url: string, isLate = () => false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { includeList, data, loadConfigUrl } = getState().config;
    let entries: typeof includeList;
    let config = await buildConfig(document, includeList, data);
    if (!hasTabs(config) && Array.isArray(document.includes)) {
      // The tabs stand in an include file, which no earlier load has brought.
      const state = withConfig(getState(), url, document);
      entries = await fetchIncludeEntries(state, document.includes, { online, takes: 'last', onMissing: () => {} });
      config = await buildConfig(document, entries, data);
    }
    if (data && config !== data) await handsOff();
    const { isLoading, loadConfigData } = getState().config;
    // In one step, so that nobody sees a finished load that is still asked for.
    batch(() => {
      dispatch(setLoadConfigUrl(url));
      dispatch(setConfig(config, entries));
      // What was asked for since is another load.
      dispatch(setConfigLoadingState(isLate() && isLoading === true));
      dispatch(setLoadConfigData(isLate() && loadConfigData));
    });
    return config !== data || url !== loadConfigUrl;
  };

const download =
  (url: string, online: Online, onLateNews: () => void): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasStored = isObject(getState().config.data);
    batch(() => {
      dispatch(setConfigLoaded(false));
      dispatch(setConfigLoadingState(true));
      dispatch(setConfigLoadingError());
    });
    log.debug('call load config');
    let isLate = false;

    const load = async () => {
      try {
        const settings = selectRequestSettings(getState());
        const accepts = (document: JsonRecord) => canServe(withConfig(getState(), url), document, online);
        const result = await fetchJsonFile(url, { ...settings, online, verbose: true, expects: 'object', accepts });
        if (!result.content) throw new Error(result.message);
        const isNew = await dispatch(apply(result.content, online, url, () => isLate));
        if (isLate && isNew) onLateNews();
        if (result.status === 'loaded') {
          const check = () => import('@/config/formats/remoteConfig').then(({ validateConfig }) => validateConfig);
          checkFormat(check, result.content, 'main configuration');
        }
      } catch (error) {
        const message = error instanceof Error ? error.message : String(error);
        log.error(`An error occured during loading remote config from ${url}: ${message}`);
        if (!isLate) dispatch(goOn(message));
      }
    };

    const loading = load();
    if (!hasStored) return loading;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const patience = new Promise<void>((resolve) => {
      timer = setTimeout(() => {
        isLate = true;
        log.info('the server is slow, going on with the stored configuration.');
        dispatch(goOn());
        resolve();
      }, PATIENCE);
    });
    await Promise.race([loading, patience]);
    clearTimeout(timer);
  };

const takeCopy =
  (url: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const settings = selectRequestSettings(getState());
    const accepts = (document: JsonRecord) => canServe(getState(), document, false);
    const { content } = await fetchJsonFile(url, { ...settings, online: false, expects: 'object', accepts });
    if (content) {
      await dispatch(apply(content, false, url));
      log.info('no connection - init with existing configuration.');
    } else {
      log.error(NO_CONNECTION);
      dispatch(goOn(NO_CONNECTION));
    }
  };
