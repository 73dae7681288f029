import { getEnvHugoPassword, getEnvHugoUser, getEnvVersion } from '@/foundation/buildValues';
import { applog } from '@/foundation/log/applog';
import { deviceFacts } from '@/platform/device';
import type { DeviceKind } from '@/platform/device/types';
import { cryptJWT } from './cryptJWT';

const log = applog.extend('hugo');

const deviceTypes: Record<DeviceKind, string> = {
  phone: 'smartphone',
  tablet: 'tablet',
  desktop: 'desktop',
  other: 'unknown',
};

/** Who asks the Hugo server, and on what device. Members without a value stay out of the JSON text. */
export function getPayLoad(newspaperName: string) {
  const { name, model, systemVersion, kind } = deviceFacts;
  const { width, height, pixelRatio } = deviceFacts.window();
  return {
    deviceInfo: {
      name,
      id: model,
      screenInfo: { width, height, dpi: pixelRatio * 80 },
      osInfo: { name: 'App', version: systemVersion },
      appInfo: { type: deviceTypes[kind], newspaperName, version: getEnvVersion(), mode: 'mode' },
    },
    auth: { type: 'USER_PASSWORD', user: getEnvHugoUser(), password: getEnvHugoPassword(), demoMode: 'false' },
  };
}

/** The bearer token for the Hugo server, encrypted with its public key; empty after any failure. */
export async function buildJWT(publicKey: string, newspaperName: string): Promise<string> {
  try {
    return await cryptJWT(publicKey, JSON.stringify(getPayLoad(newspaperName)));
  } catch (error) {
    log.warn('could not build the token: ', error);
    return '';
  }
}
