import type { AppThunk } from '@/store/types';

/** Something that a start doesn't need: its code comes when it is first asked for. */
export const later =
  <Request extends unknown[], Answer>(load: () => Promise<(...request: Request) => AppThunk<Promise<Answer>>>) =>
  (...request: Request): AppThunk<Promise<Answer>> =>
  async (dispatch) =>
    dispatch((await load())(...request));
