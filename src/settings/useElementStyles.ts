/*
 * Gives the settings rows one set of functions that turn a configured element into styles. The
 * custom colours and the colour scheme are read once per render and shared by the functions, so
 * the calling components needn't pass them along.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { getBoxStyles } from '@/config/look/boxes';
import { getColorFromConfig } from '@/config/look/colors';
import { member } from '@/config/look/element';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

/** How the elements of a settings page look, in the colours of the moment. Any of them may be missing. */
export function useElementStyles() {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();

  // Gray stands in for a missing text or icon colour, whereas a background without a fallback is
  // left to getColorFromConfig.
  const color = (element: unknown, fallback = 'gray') =>
    getColorFromConfig(customColors, member(element, 'color'), scheme, fallback);
  const background = (element: unknown, fallback?: string) =>
    getColorFromConfig(customColors, member(element, 'backgroundColor'), scheme, fallback);
  const spacing = (element: unknown): ViewStyle => ({ ...getMarginStyles(element), ...getPaddingStyles(element) });
  /** Spacing, border and background. What it holds stays inside round corners. */
  const box = (element: unknown, fallback?: string): ViewStyle => {
    // Where both set the same key, the box styles win over the margins.
    const style = { ...getMarginStyles(element), ...getBoxStyles(customColors, element, scheme) };
    // The fallback never replaces a configured background.
    if (fallback && !style.backgroundColor) style.backgroundColor = background(element, fallback);
    // Clipping is added only for a radius other than 0.
    return style.borderRadius ? { ...style, overflow: 'hidden' } : style;
  };
  const text = (element: unknown, factor?: number): TextStyle =>
    getTextElementStyles(customColors, element, scheme, undefined, undefined, factor);

  return { color, background, spacing, box, text };
}
