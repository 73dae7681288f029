/*
 * Holds one state, online at first, that tests replace with `changeNetwork`. It is stored before
 * listeners hear it, so a `fetch` from within one agrees.
 */
import { addWithPresent, createListeners } from '../listeners';
import type { Network, NetworkState } from './types';

let state: NetworkState = { type: 'wifi', isConnected: true, isInternetReachable: true };
const changes = createListeners<NetworkState>();

export const network: Network = {
  configure: () => {},
  fetch: async () => state,
  onChange: (listener) => addWithPresent(changes, listener, () => state),
};

export function changeNetwork(next: NetworkState): void {
  state = next;
  changes.tell(next);
}
