import type { PreferredLocales } from './types';

/** The device's module also finds out how each language writes numbers, which no start can wait for. */
export const preferredLocales: PreferredLocales = () => [...navigator.languages];
