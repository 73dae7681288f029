/*
 * Picks the default colours by the app's current colour scheme.
 */
import { getDefaultColors } from '@/config/look/palette';
import { useAppColorScheme } from './useAppColorScheme';

export const useDefaultColors = () => getDefaultColors(useAppColorScheme());
