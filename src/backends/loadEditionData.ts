import type { AppThunk } from '@/store/types';
import { selectBackend } from './backends';

/** Loads the latest issue days from the configured kind of server. False when it doesn't answer. */
export const loadEditionData =
  (online: boolean | null | undefined): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const backend = selectBackend(getState());
    return backend ? dispatch(backend.loadEditionData(online)) : false;
  };
