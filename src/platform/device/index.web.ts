/*
 * Gives the same facts in a browser, with name and system taken from the user agent. `kind` goes
 * by the shorter side of the window on import: 900 by 500 is a 'phone'. There is no identifier or
 * API level, so these stay empty and 0.
 */
import { readUserAgent } from './readUserAgent';
import type { DeviceFacts } from './types';

const { browser, systemName, systemVersion } = readUserAgent(navigator.userAgent);

export const deviceFacts: DeviceFacts = {
  name: browser,
  model: browser,
  systemName,
  systemVersion,
  apiLevel: 0,
  kind: Math.min(window.innerWidth, window.innerHeight) < 600 ? 'phone' : 'tablet',
  window: () => ({ width: window.innerWidth, height: window.innerHeight, pixelRatio: window.devicePixelRatio }),
  userAgent: async () => navigator.userAgent,
  deviceId: async () => '',
};
