export type OrientationLock = 'free' | 'landscape' | 'portrait' | 'upright';

/**
 * Holds the screen in an orientation; "upright" allows no upside-down portrait. Browsers follow only an app that fills
 * the screen, otherwise nothing happens there.
 */
export type LockOrientation = (lock: OrientationLock) => Promise<void>;
