/*
 * Makes a thunk that reads the store once, on request works out whether the day is the latest one
 * of the main edition, and then changes the day if it differs.
 */
import { getLatestPubdayOfEdition } from '@/foundation/days';
import { applog } from '@/foundation/log/applog';
import { publicationDayChanged } from './sharedActions';
import { setIsLatestPubday } from './slices/paperData';
import type { AppThunk } from './types';

const log = applog.extend('session');

/** Puts an issue day on show. A day that is there already resets nothing. */
export const setPublicationDay =
  (pubday: string | undefined, computeIsLatest?: boolean): AppThunk =>
  (dispatch, getState) => {
    log.info(`setPublicationDay: ${pubday}, computeIsLatest: ${computeIsLatest}`);
    const { session, paperData, settingsReducer } = getState();
    if (computeIsLatest) {
      const { mainEdition } = settingsReducer;
      // Without a main edition or a latest day the flag becomes `undefined`, which keeps "unknown"
      // apart from `false`.
      const latest = mainEdition && getLatestPubdayOfEdition(paperData.editions.publicationList, mainEdition);
      dispatch(setIsLatestPubday(latest ? latest === pubday : undefined));
    }
    if (pubday !== session.publicationDay) dispatch(publicationDayChanged(pubday));
  };
