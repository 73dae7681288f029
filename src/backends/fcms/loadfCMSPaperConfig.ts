/*
 * Connects fetchfCMSEditionDefs to the store: settings and held editions go in, and the callbacks
 * dispatch what comes back. A failure is dropped here because it has already been logged, so the
 * promise resolves either way and the held configuration stays.
 */
import { selectConfig } from '@/config/accessors/configValue';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { deepEqual } from '@/foundation/deepEqual';
import { setPaperConfig, setProspectList, setSupplementList } from '@/store/slices/paperConfig';
import type { AppThunk } from '@/store/types';
import { fetchfCMSEditionDefs } from './fetchfCMSEditionDefs';

/** Loads the paper's editions, supplements and prospects from the fCMS server. */
export const loadfCMSPaperConfig = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  const { timeout, appName } = selectRequestSettings(state);
  await fetchfCMSEditionDefs(
    selectConfig(state, 'epaper.servername') ?? '',
    selectConfig(state, 'object') ?? '',
    selectConfig(state, 'tenant') ?? '',
    (paper) => dispatch(setPaperConfig(paper)),
    (supplements = []) => {
      // Compared with the state at this moment, not with the one from before the request. A
      // missing list counts as an empty one and so clears the held supplements.
      if (!deepEqual(supplements, getState().paperConfig.supplements)) dispatch(setSupplementList(supplements));
    },
    (prospects = []) => {
      if (!deepEqual(prospects, getState().paperConfig.prospects)) dispatch(setProspectList(prospects));
    },
    state.paperConfig.editions,
    timeout,
    appName,
  ).catch(() => {});
};
