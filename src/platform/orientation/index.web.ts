import type { LockOrientation } from './types';

export const lockOrientation: LockOrientation = async (lock) => {
  if (!document.fullscreenElement || lock === 'free') return;
  // Older browsers and desktop ones have no lock.
  const orientation = screen.orientation as ScreenOrientation & { lock?: (name: string) => Promise<void> };
  await orientation.lock?.(lock === 'upright' ? 'portrait-primary' : lock).catch(() => {});
};
