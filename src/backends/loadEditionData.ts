import { selectInterface } from '@/config/accessors/interfaceType';
import type { AppThunk } from '@/store/types';
import { findBackend } from './backends';

/** Loads the latest issue days from the configured kind of server. */
export const loadEditionData =
  (online: boolean | null | undefined): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const backend = findBackend(selectInterface(getState()));
    if (backend) await dispatch(backend.loadEditionData(online));
  };
