import { setSupplementDeepLink } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';

/** There may be no supplement of that name, and today's issue isn't loaded while a link waits. */
const LONGEST_WAIT = 60_000;

/** Has a supplement opened as soon as it is in a list. */
export const waitForSupplement =
  (title: string, day: string): AppThunk =>
  (dispatch, getState) => {
    dispatch(setSupplementDeepLink(title, day));
    const link = getState().session.supplementDeepLink;
    setTimeout(() => {
      if (getState().session.supplementDeepLink === link) dispatch(setSupplementDeepLink());
    }, LONGEST_WAIT);
  };
