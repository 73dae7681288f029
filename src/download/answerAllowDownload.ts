/*
 * Translates the reader's choice into store changes, made in one batch. 'once' sets a flag of the
 * session and 'always' a setting, while 'no' grants neither; all three mark the question as shown
 * and close it.
 */
import { batch } from '@/store/batch';
import { setAllowDownload, setAllowDownloadShowed, setShowAllowDownload } from '@/store/slices/session';
import { setMobileDownloadEdition } from '@/store/slices/settingsReducer';
import type { AppThunk } from '@/store/types';

export type MobileDataAnswer = 'once' | 'always' | 'no';

/** The reader's answer to whether an edition may be downloaded over mobile data. */
export const answerAllowDownload =
  (answer: MobileDataAnswer): AppThunk =>
  (dispatch) =>
    batch(() => {
      if (answer === 'once') dispatch(setAllowDownload(true));
      if (answer === 'always') dispatch(setMobileDownloadEdition(true));
      dispatch(setAllowDownloadShowed(true));
      dispatch(setShowAllowDownload(false));
    });
