/*
 * Collects the listing colours and the app's accent pair for the current scheme and hands them to
 * dressWindow. Nothing is handed over until a configuration is available; after that, each changed
 * colour or scheme passes on the whole set again.
 */
import { useEffect } from 'react';
import { useConfig, useIsConfigAvailable } from '@/config/accessors/configValue';
import { getColorFromConfig } from '@/config/look/colors';
import { dressWindow } from '@/platform/windowLook';
import {
  useListingBorderColor,
  useListingItemBgndColor,
  useListingLabelColor,
  useListingMainBgndColor,
} from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

/** What lies around the app's screens has their colours, as soon as these are known. */
export function useWindowLook(): void {
  const hasConfig = useIsConfigAvailable();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const background = useListingMainBgndColor();
  const surface = useListingItemBgndColor();
  const text = useListingLabelColor();
  const line = useListingBorderColor();
  // Without a configured colour the accent is the text colour, and what stands on it falls back to
  // the surface colour, so the two defaults are the listing's own pair in reverse.
  const accent = getColorFromConfig(customColors, useConfig('commonGui.customBackgroundColor'), scheme, text);
  const onAccent = getColorFromConfig(customColors, useConfig('commonGui.customColor'), scheme, surface);
  const isDark = scheme === 'dark';
  useEffect(() => {
    if (hasConfig) dressWindow({ isDark, background, surface, text, line, accent, onAccent });
  }, [hasConfig, isDark, background, surface, text, line, accent, onAccent]);
}
