import type { EditionDefinition, PubdayEntry } from '@/foundation/records/edition';
import type { AppThunk } from '@/store/types';
import { selectBackend } from './backends';

/**
 * The issues of some editions between two days, given as days back from today. Those of editions that the server
 * doesn't answer for are missing; nothing when it doesn't answer at all.
 */
export const loadIssueDays =
  (editions: EditionDefinition[], newest: number, oldest: number): AppThunk<Promise<PubdayEntry[] | undefined>> =>
  async (dispatch, getState) =>
    dispatch(selectBackend(getState())?.loadIssueDays(editions, newest, oldest) ?? (async () => undefined));
