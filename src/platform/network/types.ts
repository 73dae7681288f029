export type ConnectionType =
  'wifi' | 'cellular' | 'ethernet' | 'bluetooth' | 'vpn' | 'wimax' | 'other' | 'unknown' | 'none';

export type NetworkState = {
  type: ConnectionType;
  isConnected: boolean | null;
  /** null while it isn't known. */
  isInternetReachable: boolean | null;
};

export type ReachabilityTest = {
  /** Empty uses the platform's own test. */
  url: string;
  expectedStatus: number;
  interval: number;
  retryInterval: number;
  timeout: number;
  /** Asked before each test. */
  shouldTest: () => boolean;
  /** Told the answer's status after each test that got one. */
  onTested?: (status: number) => void;
};

export type Network = {
  configure(test: ReachabilityTest): void;
  fetch(): Promise<NetworkState>;
  /** The listener also hears the present state, if that is known. Returns its own unsubscribe. */
  onChange(listener: (state: NetworkState) => void): () => void;
};
