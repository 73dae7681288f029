import type { ConfigValue } from '@/config/formats/configPath';
import type { OrientationLock } from '@/platform/orientation/types';

/** The orientation that the configuration leaves to a kind of device; with none left a phone stands upright. */
export function chooseOrientationLock(
  orientations: ConfigValue<'deviceOrientation'> | undefined,
  deviceType: string | undefined,
): OrientationLock {
  const device = deviceType === 'phone' ? 'smartphone' : deviceType === 'tablet' ? 'tablet' : undefined;
  if (!device) return 'free';
  if (orientations?.landscape?.[device] === false) return device === 'tablet' ? 'portrait' : 'upright';
  return orientations?.portrait?.[device] === false ? 'landscape' : 'free';
}
