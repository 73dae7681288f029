import { selectConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import { setHugoJWT } from '@/store/slices/hugoReducer';
import type { Backend } from '../backend';

const log = applog.extend('hugo');

/** The bearer token of the app. */
export const token: Backend['token'] = {
  make: () => async (dispatch, getState) => {
    const state = getState();
    const key = selectConfig(state, 'epaper.publicKey');
    if (!key) return log.error('no valid public key found for generation JWT.');
    // The cryptography is big, and the other servers do without it.
    const { buildJWT } = await import('./buildJWT');
    dispatch(setHugoJWT(await buildJWT(key, selectConfig(state, 'object') ?? '')));
  },
  select: ({ hugoReducer }) => hugoReducer.jwt,
};
