import type { NetworkState } from '@/platform/network/types';

export type NetworkStatus = NetworkState & {
  /** The internet is reachable by Wi-Fi. */
  wifiConnect: boolean;
  /** Base of relative addresses in the configuration. */
  loadConfigUrl: string;
};
