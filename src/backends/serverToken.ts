import type { AppThunk, RootState } from '@/store/types';
import { selectBackend } from './backends';

/** What the configured server knows the app by. Nothing where the app makes no token; empty until it is made. */
export const selectServerToken = (state: RootState): string | undefined => selectBackend(state)?.token?.select(state);

export const makeServerToken = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const token = selectBackend(getState())?.token;
  if (token) await dispatch(token.make());
};
