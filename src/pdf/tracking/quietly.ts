import { applog } from '@/foundation/log/applog';
import type { AppThunk } from '@/store/types';

const log = applog.extend('pdfTracking');

/** Reports must never get in the reader's way: a failure is logged, and that is all. */
export const quietly =
  (report: AppThunk): AppThunk =>
  (dispatch) => {
    try {
      dispatch(report);
    } catch (error) {
      log.warn('could not track: ', error);
    }
  };
