import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import type { IssuedEdition } from '@/foundation/records/edition';
import { setOpenPublicationDayDeepLink } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';

/** Whether a link to an issue day wants this edition opened. It wants it once, however many tiles show the edition. */
export const takeOpenDayLink =
  (edition: IssuedEdition): AppThunk<boolean> =>
  (dispatch, getState) => {
    const state = getState();
    if (!state.session.openPublicationDayDeepLink || selectCurrentEdition(state)?.uuid !== edition.uuid) return false;
    dispatch(setOpenPublicationDayDeepLink());
    return true;
  };
