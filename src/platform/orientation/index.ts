/*
 * Translates the app's own lock names into Expo's constants through a table and hands the result
 * to lockAsync.
 */
import { OrientationLock as Lock, lockAsync } from 'expo-screen-orientation';
import type { LockOrientation } from './types';

const locks = {
  free: Lock.DEFAULT,
  landscape: Lock.LANDSCAPE,
  portrait: Lock.PORTRAIT,
  upright: Lock.PORTRAIT_UP,
} as const;

export const lockOrientation: LockOrientation = (lock) => lockAsync(locks[lock]);
