import { deepEqual } from '@/foundation/deepEqual';
import type { IncludeEntry, RemoteConfig } from '@/foundation/records/document';
import { type FieldAction, reduceField } from '../fieldActions';
import { keepEqual } from '../keepEqual';
import type { SharedAction } from '../sharedActions';

export type ConfigState = {
  /** Address of `config.json`. */
  loadConfigUrl: string;
  /** A load was requested and has not ended. */
  loadConfigData: boolean;
  /** A load of this run has applied a configuration. */
  loaded: boolean;
  /** Unset until the first load of this run. */
  isLoading?: boolean;
  loadingError?: string;
  /** No load starts while it is true. Whoever asks for a load takes it back. */
  loadingDone: boolean;
  /** Entries of the last include resolution, which the next load uses. */
  includeList?: IncludeEntry[];
  data?: RemoteConfig;
};

const defaults: ConfigState = { loadConfigUrl: '', loadConfigData: false, loaded: false, loadingDone: false };

export const setConfigLoadingState = (value: boolean) => ({ type: 'SET_CONFIG_LOADING_STATE', value }) as const;
export const setConfigLoaded = (value: boolean) => ({ type: 'SET_CONFIG_LOADED', value }) as const;
export const setConfigLoadingDone = (value: boolean) => ({ type: 'SET_CONFIG_LOADING_DONE', value }) as const;
export const setLoadConfigData = (value: boolean) => ({ type: 'SET_LOAD_CONFIG_DATA', value }) as const;
export const setLoadConfigUrl = (value: string) => ({ type: 'SET_LOAD_CONFIG_URL', value }) as const;
export const setConfigLoadingError = (value?: string) => ({ type: 'SET_CONFIG_LOADING_ERROR', value }) as const;

const fields = {
  SET_CONFIG_LOADING_STATE: 'isLoading',
  SET_CONFIG_LOADED: 'loaded',
  SET_CONFIG_LOADING_DONE: 'loadingDone',
  SET_LOAD_CONFIG_DATA: 'loadConfigData',
  SET_LOAD_CONFIG_URL: 'loadConfigUrl',
  SET_CONFIG_LOADING_ERROR: 'loadingError',
} as const;

export function config(state = defaults, action: FieldAction<ConfigState, typeof fields> | SharedAction): ConfigState {
  if (action.type === 'SET_LOAD_CONFIG_DATA' && action.value) {
    return keepEqual(state, { ...state, loadConfigData: true, loadingDone: false });
  }
  if (action.type !== 'SET_CONFIG') return reduceField(state, fields, action);
  const { config: data, includeList } = action.value;
  return {
    ...state,
    // Views compare by identity: an equal document must not redraw them.
    data: state.data && deepEqual(state.data, data) ? state.data : data,
    includeList: includeList ?? state.includeList,
    loaded: true,
    loadConfigData: false,
  };
}
