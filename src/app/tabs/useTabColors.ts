/*
 * Resolves the colours of a tab bar for the current scheme, passing each configured value through
 * getColorFromConfig with a colour of the navigation theme as its fallback.
 */
import { useTheme } from '@react-navigation/native';
import { useConfig } from '@/config/accessors/configValue';
import type { TabbarConfig } from '@/config/formats/remoteConfig/tabbar';
import { getColorFromConfig } from '@/config/look/colors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

type Colors = NonNullable<TabbarConfig['colors']>;

/** The colours of a tab bar, the app's own where the publisher gives none. */
export function useTabColors(colors?: Colors): Record<keyof Colors, string> {
  const main = useConfig('tabbar.colors');
  const accent = useConfig('commonGui.customBackgroundColor');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const theme = useTheme().colors;
  // The sets aren't merged: a bar that gives only active gets its inactive from the theme, not
  // from the main bar. Only more has a step between, the app's accent.
  const chosen = colors ?? main;
  const color = (value: unknown, fallback: string) => getColorFromConfig(customColors, value, scheme, fallback);
  return {
    active: color(chosen?.active, theme.primary),
    inactive: color(chosen?.inactive, theme.text),
    background: color(chosen?.background, theme.card),
    border: color(chosen?.border, theme.border),
    more: color(chosen?.more ?? accent, theme.primary),
  };
}
