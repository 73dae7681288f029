/*
 * Supplies `createNetwork` with the browser's online flag, read afresh on request and at each
 * online or offline event.
 */
import { createNetwork } from './createNetwork';
import type { ConnectionType, NetworkState } from './types';

/** Only some mobile browsers tell how they are connected. A computer counts as being on wifi. */
function connectionType(): ConnectionType {
  const { connection } = navigator as Navigator & { connection?: { type?: string } };
  const type = connection?.type;
  return type === 'cellular' || type === 'ethernet' || type === 'bluetooth' || type === 'wimax' ? type : 'wifi';
}

const read = (): NetworkState => ({
  type: navigator.onLine ? connectionType() : 'none',
  isConnected: navigator.onLine,
  isInternetReachable: navigator.onLine,
});

export const network = createNetwork({
  read: async () => read(),
  onChange(listener) {
    const tell = () => listener(read());
    window.addEventListener('online', tell);
    window.addEventListener('offline', tell);
    // The events tell changes only. Without this first call the connection would stay unknown, and
    // a configured test wouldn't start before a change or a `fetch`.
    tell();
  },
});
