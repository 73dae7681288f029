/*
 * Starts the archive download from a running app that is in the background. The outer thunk checks
 * the conditions and makes the plan at once, and the inner one does the work, holding zipIsLoading
 * up meanwhile. Errors end in the log, as nobody waits for the result.
 */
import { applog } from '@/foundation/log/applog';
import { appStateEvents } from '@/platform/appState';
import { setZipIsLoading } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { trackScreen } from '@/tracking/trackScreen';
import { downloadAndProcessNewsstandZip } from './downloadAndProcessNewsstandZip';
import { type NewsstandZipPlan, planNewsstandZip } from './planNewsstandZip';
import type { NewsstandPushData } from './readNewsstandPush';

const log = applog.extend('newsstandzip');

const download =
  (plan: NewsstandZipPlan, push: NewsstandPushData): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Raised before the first await, so that a call right after this one finds it.
    dispatch(setZipIsLoading(true));
    try {
      const arrived = await downloadAndProcessNewsstandZip(plan, push);
      // Nothing came back because another call was already fetching this issue, so the screen
      // isn't tracked here.
      if (!arrived) return;
      const { pubday, tenant, paper } = push;
      const { longEdition: edition = '' } = arrived.edition;
      const newsstand = { edition, pubday, tenant, paper };
      await dispatch(trackScreen('NewsStand', `NewsStand | ${edition || '-'} | ${pubday}`, { newsstand }));
    } catch (error) {
      log.error(`NewsStand download failed: ${error}`);
    } finally {
      dispatch(setZipIsLoading(false));
    }
  };

/** Fetches an announced issue while the app runs in the background. Returns before it is there. */
export const loadNewsstandZip =
  (push: NewsstandPushData): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (appStateEvents.current() === 'active') return log.info('appstate active, newsstand downloaded aborted!');
    if (state.session.zipIsLoading) return log.info('Zip is already loading: true');
    const plan = planNewsstandZip(state, push, log);
    if (plan) void dispatch(download(plan, push));
  };
