import { replaceIncludesInTurns } from '@/config/includes';
import { fetchJsonFile } from '@/files/cachedFetch/fetchDocument';
import { isObject } from '@/foundation/deepMerge';
import { keepEqualParts } from '@/foundation/keepEqualParts';
import { applog } from '@/foundation/log/applog';
import { nextTurn } from '@/foundation/nextTurn';
import type { RemoteConfig } from '@/foundation/records/document';
import { batch } from '@/store/batch';
import { setConfig } from '@/store/sharedActions';
import {
  setConfigLoaded,
  setConfigLoadingError,
  setConfigLoadingState,
  setLoadConfigData,
} from '@/store/slices/config';
import type { AppThunk } from '@/store/types';
import { checkFormat } from './checkFormat';
import type { Online } from './fetchConfigDocument';
import { selectRequestSettings } from './requestSettings';

const log = applog.extend('loadRemoteConfig');

const NO_CONNECTION = 'no internet connection';

/** Loads `config.json`. A failed load never touches the configuration that is in use. */
export const loadRemoteConfig =
  (online: Online): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { loadConfigUrl: url, data } = getState().config;
    log.info(`loadRemoteConfig configUrl: ${url}`);
    if (url) await dispatch(online === true || !isObject(data) ? download(url, online) : takeCopy(url));
    else if (online !== true) dispatch(endWithoutConnection());
  };

const endWithoutConnection = (): AppThunk => (dispatch) =>
  batch(() => {
    dispatch(setConfigLoadingError(NO_CONNECTION));
    dispatch(setConfigLoadingState(false));
  });

/** The document is applied and the load ended in one step, so that nobody sees a finished load that is still asked for. */
const apply =
  (document: RemoteConfig): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await nextTurn();
    const { includeList, data } = getState().config;
    const resolved = await keepEqualParts(await replaceIncludesInTurns(document, includeList), data);
    await nextTurn();
    batch(() => {
      dispatch(setConfig(resolved));
      dispatch(setConfigLoadingState(false));
      dispatch(setLoadConfigData(false));
    });
  };

const download =
  (url: string, online: Online): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    batch(() => {
      dispatch(setConfigLoaded(false));
      dispatch(setConfigLoadingState(true));
      dispatch(setConfigLoadingError());
    });
    log.debug('call load config');
    try {
      const settings = selectRequestSettings(getState());
      const result = await fetchJsonFile(url, { ...settings, online, verbose: true, expects: 'object' });
      if (!result.content) throw new Error(result.message);
      await dispatch(apply(result.content));
      if (result.status === 'loaded') {
        const check = import('@/config/formats/remoteConfig').then(({ validateConfig }) => validateConfig);
        checkFormat(check, result.content, 'main configuration');
      }
    } catch (error) {
      const message = error instanceof Error ? error.message : String(error);
      log.error(`An error occured during loading remote config from ${url}: ${message}`);
      batch(() => {
        dispatch(setConfigLoadingError(message));
        dispatch(setConfigLoadingState(false));
        dispatch(setLoadConfigData(false));
      });
    }
  };

const takeCopy =
  (url: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const settings = selectRequestSettings(getState());
    const { content } = await fetchJsonFile(url, { ...settings, online: false, expects: 'object' });
    if (content) {
      await dispatch(apply(content));
      log.info('no connection - init with existing configuration.');
    } else {
      log.error(NO_CONNECTION);
      dispatch(endWithoutConnection());
    }
  };
