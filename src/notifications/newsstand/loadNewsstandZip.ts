import { loadPageTitles } from '@/download/pages/loadPageTitles';
import { applog } from '@/foundation/log/applog';
import { appStateEvents } from '@/platform/appState';
import { addCalendarData } from '@/store/slices/paperData';
import { setZipIsLoading } from '@/store/slices/session';
import type { AppThunk } from '@/store/types';
import { trackScreen } from '@/tracking/trackScreen';
import { downloadAndProcessNewsstandZip } from './downloadAndProcessNewsstandZip';
import { type NewsstandZipPlan, planNewsstandZip } from './planNewsstandZip';
import type { NewsstandPushData } from './readNewsstandPush';
import { showArrivedEdition } from './showArrivedEdition';

const log = applog.extend('newsstandzip');

const download =
  (plan: NewsstandZipPlan, push: NewsstandPushData): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setZipIsLoading(true));
    try {
      await downloadAndProcessNewsstandZip(plan, push, {
        onCalendarDataAdd: (value) => dispatch(addCalendarData(value)),
        onEditionProcessed: (_pubday, _name, _uuid, record) => void dispatch(showArrivedEdition(record)),
        onPageTitlesLoad: (pubday, name, pages) => void dispatch(loadPageTitles(pubday, name, pages)),
        onTrackScreen: ({ screenName, screenTitle, data }) => void dispatch(trackScreen(screenName, screenTitle, data)),
      });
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
