import { getIsLoggedIn } from '@/account/loggedIn';
import type { NetworkStatus } from '@/foundation/records/network';
import type { AppStateName } from '@/platform/appState/types';
import type { RootState } from '@/store/types';

/** What this run of the app has seen so far, beside the store. */
export type Run = {
  appState: AppStateName | undefined;
  /** How often the app came to the foreground, its start included. */
  activations: number;
  network: NetworkStatus | undefined;
  /** An edition is open. */
  isReading: boolean;
  /** How often the internet became reachable. */
  onlineTurns: number;

  isLoadRunning: boolean;
  /** Configuration loads that were started a short time ago. */
  recentLoads: number;
  loadsEnded: number;
  /** `onlineTurns` at the start of the last load. */
  turnsAtLoad: number;
  /** Loads that have left the app without a configuration, and whether the pause after the last one is over. */
  failedLoads: number;
  isRetryDue: boolean;
  /** Everything that the first screen needs is on the device, so nobody waits for the server. */
  canGoOn: boolean;
  /** Resolves when such a screen is drawn, or when it is known that there is none. */
  storedScreen: Promise<void>;
  /** Which loads have followed the last configuration load. */
  followedUp: 'no' | 'offline' | 'online';
  /** Back from the background, and the configuration has not been checked since. */
  isResuming: boolean;
  /** To be called after a change of these values that comes from outside. */
  changed: () => void;
  /** Does something after so many milliseconds, unless the rules have been stopped. */
  later: (pause: number, work: () => void) => void;
};

export const newRun = (): Run => ({
  appState: undefined,
  activations: 0,
  network: undefined,
  isReading: false,
  onlineTurns: 0,
  isLoadRunning: false,
  recentLoads: 0,
  loadsEnded: 0,
  turnsAtLoad: 0,
  failedLoads: 0,
  isRetryDue: false,
  canGoOn: false,
  storedScreen: Promise.resolve(),
  followedUp: 'no',
  isResuming: false,
  changed: () => {},
  later: () => {},
});

export type Moment = { state: RootState; run: Run };

export const isActive = ({ run }: Moment) => run.appState === 'active';
export const isOnline = ({ run }: Moment) => run.network?.isInternetReachable === true;
export const isNetworkKnown = ({ run: { network } }: Moment) =>
  Boolean(network?.type) && typeof network?.isInternetReachable === 'boolean';
export const hasConfig = ({ state }: Moment) => state.config.data !== undefined;
export const isLoggedIn = ({ state }: Moment) => getIsLoggedIn(state.loginReducer);

/** A load that is under way knows nothing of what has changed since, and its end would count for the next one too. */
export const canAskForConfig = ({ run }: Moment) => !run.isLoadRunning;

/** A configuration load has ended and no other is asked for. */
export const isConfigSettled = ({ state: { config }, run }: Moment) =>
  run.loadsEnded > 0 && !run.isLoadRunning && config.isLoading === false && !config.loadConfigData;
