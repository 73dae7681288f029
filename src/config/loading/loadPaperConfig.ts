import { InterfaceType, selectInterface } from '@/config/accessors/interfaceType';
import { setPaperConfigError } from '@/store/slices/paperConfig';
import type { AppThunk } from '@/store/types';
import { loadZarnPaperConfig } from './loadZarnPaperConfig';

type Load = () => AppThunk<Promise<void>>;

/** How the editions come from the servers whose clients stand above this folder. */
export type PaperConfigLoads = Record<InterfaceType.InterfaceHugo | InterfaceType.InterfaceFCMS, Load>;

/** Loads the papers and their editions from the configured kind of server. */
export const loadPaperConfig =
  (loads: PaperConfigLoads): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const kind = selectInterface(getState());
    if (kind === InterfaceType.InterfaceZarn) await dispatch(loadZarnPaperConfig());
    else if (kind !== InterfaceType.InterfaceUnknown) await dispatch(loads[kind]());
    const { editions, loadingError } = getState().paperConfig;
    if (editions.length === 0 && !loadingError) dispatch(setPaperConfigError('no editions'));
  };
