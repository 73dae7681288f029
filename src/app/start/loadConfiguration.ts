import { loadRemoteConfig } from '@/config/loading/loadRemoteConfig';
import { isEverythingStored } from '@/config/loading/missingFiles';
import { configureFontsForNative } from '@/config/loading/staticFonts';
import { getEnvRemoteConfigUrl } from '@/foundation/buildValues';
import { firstScreenIsDrawn } from '@/foundation/firstScreen';
import { applog } from '@/foundation/log/applog';
import { retryPause } from '@/foundation/retryPause';
import type { AppDispatch } from '@/store/types';
import { hasConfig, isActive, isNetworkKnown, isOnline, type Moment } from './moment';
import { readFirstScreen } from './readFirstScreen';

const log = applog.extend('AppData');

/** Within this time at most two loads are started, whatever asks for them. */
const LOAD_WINDOW = 10_000;
const MOST_LOADS = 2;

/** Milliseconds for what the first screen shows; a storage may never answer. */
const LONGEST_READING = 3000;

export function mayLoadConfiguration(now: Moment): boolean {
  const { config, settingsReducer } = now.state;
  const { run } = now;
  return (
    isActive(now) &&
    isNetworkKnown(now) &&
    settingsReducer.appID !== '' &&
    !config.loadingDone &&
    (config.loadConfigData || config.isLoading === undefined || (run.isRetryDue && !hasConfig(now))) &&
    !run.isLoadRunning &&
    run.recentLoads < MOST_LOADS
  );
}

/**
 * A start doesn't wait for the server if the device holds all that it needs. Then the first screen has the device for
 * itself: this ends when it is drawn.
 */
export async function findStored(dispatch: AppDispatch, { state, run }: Moment): Promise<void> {
  const limit = new Promise((resolve) => setTimeout(resolve, LONGEST_READING));
  // The configuration waits for this, and must come all the same.
  const reading = Promise.race([dispatch(readFirstScreen(false)), limit]).catch((error) =>
    log.warn('the first screen is not read ahead: ', error),
  );
  const isStored = await isEverythingStored(state).catch((error) =>
    log.warn('it is not known what is stored: ', error),
  );
  if (!isStored) return;
  // Texts would change under the reader's eyes if their fonts came with the files of the server.
  void dispatch(configureFontsForNative());
  await reading;
  run.canGoOn = true;
  run.changed();
  await firstScreenIsDrawn();
}

export function loadConfiguration(dispatch: AppDispatch, now: Moment): void {
  const { run } = now;
  run.isLoadRunning = true;
  run.recentLoads += 1;
  run.later(LOAD_WINDOW, () => {
    run.recentLoads -= 1;
    run.changed();
  });
  run.turnsAtLoad = run.onlineTurns;
  const followUp = () => {
    run.followedUp = 'no';
    run.loadsEnded += 1;
    run.changed();
  };
  const load = async () => {
    if (isOnline(now)) await run.storedScreen;
    await dispatch(loadRemoteConfig(isOnline(now), followUp, getEnvRemoteConfigUrl()));
  };
  void load().finally(() => {
    run.isLoadRunning = false;
    if (dispatch((_dispatch, getState) => getState().config.data === undefined)) {
      run.failedLoads += 1;
      run.isRetryDue = false;
      run.later(retryPause(run.failedLoads), () => {
        run.isRetryDue = true;
        run.changed();
      });
    }
    followUp();
  });
}
