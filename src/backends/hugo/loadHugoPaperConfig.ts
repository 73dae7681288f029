/*
 * Takes the server name, object, tenant, timeout and token from the state as it is when the thunk
 * runs, and hands them to the fetch with a callback that puts the paper into the store. Config
 * values that are missing become empty strings.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { setPaperConfig } from '@/store/slices/paperConfig';
import type { AppThunk } from '@/store/types';
import { fetchHugoEditionDefs } from './fetchHugoEditionDefs';

/** Loads the paper's editions from the Hugo server. */
export const loadHugoPaperConfig = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  const state = getState();
  return fetchHugoEditionDefs(
    selectConfig(state, 'epaper.servername') ?? '',
    selectConfig(state, 'object') ?? '',
    selectConfig(state, 'tenant') ?? '',
    (paper) => dispatch(setPaperConfig(paper)),
    selectRequestSettings(state).timeout,
    state.hugoReducer.jwt,
  );
};
