import { useSyncExternalStore } from 'react';
import type { UseDeviceColors } from './types';

const askDark = () => globalThis.matchMedia?.('(prefers-color-scheme: dark)');

/**
 * Chromium compares with what was last read: a list that is read between the change and its event never tells of it.
 * React Native's own hook does that, and leaves what is on show dark while all that comes up is light.
 */
const [told, read] = [askDark(), askDark()];

function follow(listener: () => void) {
  told?.addEventListener('change', listener);
  return () => told?.removeEventListener('change', listener);
}

export const useDeviceColors: UseDeviceColors = () =>
  useSyncExternalStore(follow, () => (read?.matches ? 'dark' : 'light'));
