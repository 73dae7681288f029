/*
 * Gives tests one fixed language, whatever the machine uses.
 */
import type { PreferredLocales } from './types';

export const preferredLocales: PreferredLocales = () => ['de-DE'];
