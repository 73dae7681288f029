import { isOnboardingDue } from '@/config/accessors/onboarding';
import { getEnvEpaperTestUrl, getEnvRemoteConfigUrl } from '@/foundation/buildValues';
import type { NetworkStatus } from '@/foundation/records/network';
import type { NetworkState, ReachabilityTarget } from '@/platform/network/types';
import type { RootState } from '@/store/types';

export const toNetworkStatus = (state: NetworkState): NetworkStatus => ({
  isConnected: state.isConnected,
  isInternetReachable: state.isInternetReachable,
  type: state.type,
  wifiConnect: state.isInternetReachable === true && state.type === 'wifi',
  loadConfigUrl: getEnvRemoteConfigUrl(),
});

export const isSameStatus = (a: NetworkStatus, b: NetworkStatus) =>
  a.isConnected === b.isConnected && a.isInternetReachable === b.isInternetReachable && a.type === b.type;

/**
 * The page that the configuration names, then that of the build. The publisher may have moved the first one, and only an
 * app that takes itself for online learns where to.
 */
export function reachabilityTargets({
  settingsReducer,
}: Pick<RootState, 'settingsReducer'>): [ReachabilityTarget, ReachabilityTarget?] {
  const { url, status } = settingsReducer.reachabilitySettings ?? {};
  const ofBuild = { url: getEnvEpaperTestUrl(), expectedStatus: 200 };
  return url && status ? [{ url, expectedStatus: status }, ofBuild] : [ofBuild];
}

type KeepInputs = Pick<RootState, 'settingsReducer' | 'session' | 'messages'>;

const isOnboardingRunning = (state: KeepInputs): boolean =>
  (state.settingsReducer.onboardingCounter === undefined && !state.session.staticFilesLoaded) || isOnboardingDue(state);

/** Why the network status outlives this change to the background, or nothing when it must be forgotten. */
export function reasonToKeepStatus(state: KeepInputs): string | undefined {
  if (state.session.notificationAction) return 'notification permission request - keeping netInfo to prevent reload';
  if (state.session.firebaseAction) return 'Firebase token request - keeping netInfo to prevent reload';
  if (isOnboardingRunning(state)) return 'onboarding - keeping netInfo to prevent onboarding abort';
  return undefined;
}
