/*
 * Reads the device's language tags anew on each call.
 */
import { getLocales } from 'expo-localization';
import type { PreferredLocales } from './types';

export const preferredLocales: PreferredLocales = () => getLocales().map((locale) => locale.languageTag);
