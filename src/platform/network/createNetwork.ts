import { addWithPresent, createListeners } from '../listeners';
import type { Network, NetworkState, ReachabilityTest } from './types';
import { watchReachability } from './watchReachability';

/** What the device itself knows, without a test of ours. */
export type ConnectionSource = {
  read(): Promise<NetworkState>;
  onChange(listener: (connection: NetworkState) => void): void;
};

const isSame = (a: NetworkState, b: NetworkState) =>
  a.type === b.type && a.isConnected === b.isConnected && a.isInternetReachable === b.isInternetReachable;

/** Milliseconds in which a test answers for the next one: the app asks before there are screens, and again with them. */
const JUST_NOW = 1000;

/** Joins the device's connection with the result of the configured reachability test. */
export function createNetwork(source: ConnectionSource): Network {
  const changes = createListeners<NetworkState>();
  let connection: NetworkState = { type: 'unknown', isConnected: null, isInternetReachable: null };
  let state = connection;
  let test: ReachabilityTest | undefined;
  let tested: boolean | null = null;
  let stopTest = () => {};
  let startedAt = Number.NEGATIVE_INFINITY;

  const publish = () => {
    const isInternetReachable = test?.url && connection.isConnected ? tested : connection.isInternetReachable;
    const next = { ...connection, isInternetReachable };
    if (isSame(next, state)) return;
    state = next;
    changes.tell(state);
  };

  const startTest = () => {
    stopTest();
    tested = null;
    if (!test?.url || !connection.isConnected) return;
    startedAt = test.shouldTest() ? performance.now() : Number.NEGATIVE_INFINITY;
    stopTest = watchReachability(test, (isReachable) => {
      tested = isReachable;
      publish();
    });
  };

  const receive = (next: NetworkState) => {
    const isOther = next.type !== connection.type || next.isConnected !== connection.isConnected;
    connection = next;
    if (isOther) startTest();
    publish();
  };
  source.onChange(receive);

  return {
    configure(next) {
      const isKnown = next.url === test?.url && next.expectedStatus === test.expectedStatus && next.shouldTest();
      if (isKnown && performance.now() - startedAt < JUST_NOW) return;
      test = next;
      startTest();
      publish();
    },
    async fetch() {
      receive(await source.read());
      return state;
    },
    // Whoever begins to listen would otherwise take an earlier state for the present one.
    onChange: (listener) =>
      addWithPresent(changes, listener, () => (state.isInternetReachable === null ? undefined : state)),
  };
}
