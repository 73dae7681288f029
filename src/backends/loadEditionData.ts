import type { AppThunk } from '@/store/types';
import { selectBackend } from './backends';

/** Loads the latest issue days from the configured kind of server. */
export const loadEditionData =
  (online: boolean | null | undefined): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const backend = selectBackend(getState());
    if (backend) await dispatch(backend.loadEditionData(online));
  };
