/*
 * Fixed answers about an imaginary Android phone, so that tests get the same device each time.
 */
import type { DeviceFacts } from './types';

export const deviceFacts: DeviceFacts = {
  name: 'Test device',
  model: 'Model T',
  systemName: 'Android',
  systemVersion: '14',
  apiLevel: 34,
  kind: 'phone',
  window: () => ({ width: 412, height: 915, pixelRatio: 2.625 }),
  userAgent: async () => 'TestAgent/1.0',
  deviceId: async () => 'test-device',
};
