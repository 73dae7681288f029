/*
 * Supplies `createNetwork` with the connection that NetInfo reports, both on request and on each
 * change.
 */
import * as NetInfo from '@react-native-community/netinfo';
import { createNetwork } from './createNetwork';
import type { NetworkState } from './types';

/**
 * Leaves out NetInfo's further details, which the network doesn't compare.
 */
const toState = ({ type, isConnected, isInternetReachable }: NetInfo.NetInfoState): NetworkState => ({
  type,
  isConnected,
  isInternetReachable,
});

export const network = createNetwork({
  read: async () => toState(await NetInfo.fetch()),
  onChange: (listener) => void NetInfo.addEventListener((state) => listener(toState(state))),
});
