import { loadRemoteConfig } from '@/config/loading/loadRemoteConfig';
import type { AppDispatch } from '@/store/types';
import { isActive, isNetworkKnown, isOnline, type Moment } from './moment';

/** Within this time at most two loads are started, whatever asks for them. */
export const LOAD_WINDOW = 10_000;
const MOST_LOADS = 2;

export function mayLoadConfiguration(now: Moment): boolean {
  const { config, settingsReducer } = now.state;
  const { run, time } = now;
  return (
    isActive(now) &&
    isNetworkKnown(now) &&
    settingsReducer.appID !== '' &&
    !config.loadingDone &&
    (config.loadConfigData || config.isLoading === undefined) &&
    !run.isLoadRunning &&
    run.loadStarts.filter((start) => time - start < LOAD_WINDOW).length < MOST_LOADS
  );
}

export function loadConfiguration(dispatch: AppDispatch, now: Moment): void {
  const { run, time } = now;
  run.isLoadRunning = true;
  run.loadStarts = [...run.loadStarts.slice(1 - MOST_LOADS), time];
  run.turnsAtLoad = run.onlineTurns;
  void dispatch(loadRemoteConfig(isOnline(now))).finally(() => {
    run.isLoadRunning = false;
    run.loadsEnded += 1;
    run.followedUp = 'no';
    run.changed();
  });
}
