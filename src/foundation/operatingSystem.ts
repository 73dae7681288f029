import { deviceFacts } from '@/platform/device';

/** As "Android 15"; browsers don't tell the version. */
export const operatingSystem = (): string =>
  `${deviceFacts.systemName} ${deviceFacts.systemVersion}`.trim() || 'android';
