/*
 * Resolves the text and background colour of headers for the current colour scheme. Both go
 * through the same lookup, which gets the configured value and the app's default colour.
 */
import { useConfig } from '@/config/accessors/configValue';
import { getColorFromConfig } from '@/config/look/colors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';

/** What the publisher chose for headers, else the colours of the app itself. */
export function useHeaderColors(): { foreground: string; background: string } {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { textColor, bgndMainColor } = useDefaultColors();
  const colors = useConfig('titlebar.colors');
  // Goes before `titlebar.colors.background`, which counts only when this is null or undefined.
  // The foreground has no such override.
  const block = useConfig('commonGui.headerButtons.backgroundColor');
  return {
    foreground: getColorFromConfig(customColors, colors?.foreground, scheme, textColor),
    background: getColorFromConfig(customColors, block ?? colors?.background, scheme, bgndMainColor),
  };
}
