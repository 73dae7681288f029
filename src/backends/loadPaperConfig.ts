import { setPaperConfigError } from '@/store/slices/paperConfig';
import type { AppThunk } from '@/store/types';
import { selectBackend } from './backends';

/** Loads the papers and their editions from the configured kind of server. */
export const loadPaperConfig = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const backend = selectBackend(getState());
  if (backend) await dispatch(backend.loadPaperConfig());
  const { editions, loadingError } = getState().paperConfig;
  if (editions.length === 0 && !loadingError) dispatch(setPaperConfigError('no editions'));
};
