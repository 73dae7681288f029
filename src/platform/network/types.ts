export type ConnectionType =
  'wifi' | 'cellular' | 'ethernet' | 'bluetooth' | 'vpn' | 'wimax' | 'other' | 'unknown' | 'none';

export type NetworkState = {
  type: ConnectionType;
  isConnected: boolean | null;
  /** null while it isn't known. */
  isInternetReachable: boolean | null;
};

/** A page, and the status with which it answers. */
export type ReachabilityTarget = { url: string; expectedStatus: number };

/** An empty address uses the platform's own test. */
export type ReachabilityTest = ReachabilityTarget & {
  /** Asked in turn with the first one while the internet can't be reached: that may be gone for good. */
  otherwise?: ReachabilityTarget;
  interval: number;
  retryInterval: number;
  timeout: number;
  /** Asked before each test. */
  shouldTest: () => boolean;
  /** Told after each test that got an answer. */
  onTested?: (status: number, isExpected: boolean) => void;
};

export type Network = {
  configure(test: ReachabilityTest): void;
  fetch(): Promise<NetworkState>;
  /** The listener also hears the present state, if that is known. Returns its own unsubscribe. */
  onChange(listener: (state: NetworkState) => void): () => void;
};
