/*
 * Plays the vibration that the configuration names for a tab.
 */
import { Vibration } from 'react-native';
import type { TabConfig } from '@/config/formats/remoteConfig/tabbar';

/** Milliseconds; lists alternate between vibrating and pausing, beginning with a pause. */
const patterns: Record<NonNullable<TabConfig['vibrationMethod']>, number | number[]> = {
  impactLight: 10,
  impactMedium: 20,
  impactHeavy: 35,
  rigid: 15,
  soft: 25,
  notificationSuccess: [0, 15, 60, 15],
  notificationWarning: [0, 25, 80, 25],
  notificationError: [0, 30, 50, 30, 50, 30],
};

/**
 * Names that the table doesn't hold itself, even inherited ones like 'toString', do nothing, as
 * does undefined. A single number is one pulse of that length.
 */
export function vibrate(method: TabConfig['vibrationMethod']): void {
  if (method && Object.hasOwn(patterns, method)) Vibration.vibrate(patterns[method]);
}
