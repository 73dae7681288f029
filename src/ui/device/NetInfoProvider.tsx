/*
 * Keeps the network status for the components below and renews it as the app comes and goes. One
 * effect, run again at each change of the app state, clears the status in the background, fetches
 * it anew on return and listens for reports in between. Reports and fetches pass through publish,
 * which drops repeats.
 */
import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { applog, logColor } from '@/foundation/log/applog';
import type { NetworkStatus } from '@/foundation/records/network';
import { network } from '@/platform/network';
import type { NetworkState } from '@/platform/network/types';
import type { RootState } from '@/store/types';
import { useAppState } from './AppStateProvider';
import { isSameStatus, reasonToKeepStatus, toNetworkStatus } from './networkRules';
import { testNetwork } from './testNetwork';

const log = applog.extend('NetInfoProvider');

const offline: NetworkStatus = {
  isConnected: false,
  isInternetReachable: false,
  type: 'none',
  wifiConnect: false,
  loadConfigUrl: '',
};

/**
 * Components outside the provider get the offline status, not an unknown one.
 */
const NetInfoContext = createContext<NetworkStatus | undefined>(offline);

/** Unset while the status is unknown: before the first report and after each return from the background. */
export const useNetInfo = () => useContext(NetInfoContext);

/**
 * Held outside the component, so a provider that is mounted again doesn't log the first time
 * online twice.
 */
let hasBeenOnline = false;

export function NetInfoProvider({ children }: { children: ReactNode }) {
  const appState = useAppState();
  const store = useStore<RootState>();
  const [status, setStatus] = useState<NetworkStatus>();
  // The last published status, readable at once in callbacks, where the state would still be that
  // of an earlier render.
  const known = useRef<NetworkStatus>(undefined);

  useEffect(() => {
    const isActive = appState === 'active';
    const publish = (next: NetworkStatus | undefined) => {
      if (next && known.current && isSameStatus(next, known.current)) return;
      known.current = next;
      setStatus(next);
    };

    if (appState === 'background') {
      // When there is a reason to keep the status, it survives the background, and the return to
      // the foreground then starts no fetch.
      const reason = reasonToKeepStatus(store.getState());
      if (reason) log.info(`App going to background during ${reason}`);
      else {
        log.info('App going to background - resetting netInfo to prevent stale status');
        publish(undefined);
      }
    }

    let query: ReturnType<typeof setTimeout> | undefined;
    // Clearing the timer can't stop a fetch that is already under way; this flag keeps its late
    // answer from being published after the app state has changed.
    let isOver = false;
    if (isActive && !known.current) {
      log.info('App returned to active with undefined netInfo - deferring network check');
      query = setTimeout(() => {
        network.fetch().then(
          (state) => {
            if (isOver) return;
            publish(toNetworkStatus(state));
            log.info(`Fetched netInfo on active: ${JSON.stringify(state)}`);
          },
          (error: unknown) => log.warn(`Failed to fetch netInfo on active: ${error}`),
        );
      }, 50);
    }

    testNetwork(store.getState(), isActive);

    const receive = (state: NetworkState) => {
      const report = JSON.stringify(state);
      if (appState === 'background') {
        log.info(`netInfo changed in background (ignoring): ${report}`);
        return;
      }
      // While the app is neither active nor in the background, a loss of the network isn't
      // believed, but a report that the internet is reachable is taken.
      if (!isActive && !state.isInternetReachable) {
        log.info(`netInfo changed (not active): ${report}`);
        return;
      }
      log.info(`netInfo: ${report}`);
      const next = toNetworkStatus(state);
      publish(next);
      log.info(`wifiConnect: ${next.wifiConnect}`);
      if (!hasBeenOnline && state.isConnected && state.isInternetReachable) {
        hasBeenOnline = true;
        logColor(log, 'violet', 'First time online (after install or hard restart)');
      }
    };
    const unsubscribe = network.onChange(receive);

    return () => {
      isOver = true;
      clearTimeout(query);
      unsubscribe();
    };
  }, [appState, store]);

  return <NetInfoContext value={status}>{children}</NetInfoContext>;
}
