import type { DeviceFacts } from './types';

export const deviceFacts: DeviceFacts = {
  name: 'Test device',
  model: 'Model T',
  systemName: 'Android',
  systemVersion: '14',
  apiLevel: 34,
  kind: 'phone',
  userAgent: async () => 'TestAgent/1.0',
  deviceId: async () => 'test-device',
};
