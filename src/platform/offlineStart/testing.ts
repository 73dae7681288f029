/**
 * Resolves at once and stores nothing, so callers can await it without a service worker.
 */
export const keepApp = async (): Promise<void> => {};
