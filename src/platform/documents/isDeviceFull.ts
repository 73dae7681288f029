/** Browsers, Android and Node each say in their own way that nothing more fits. */
export const isDeviceFull = (error: unknown): boolean =>
  typeof error === 'object' &&
  error !== null &&
  (('name' in error && error.name === 'QuotaExceededError') ||
    ('message' in error && /ENOSPC|no space left/i.test(String(error.message))));
