/*
 * Builds the helpers with which the weather screen reads sizes and colours from loosely typed
 * configuration. Night selects other keys of an element, and the factor scales font and element
 * sizes. The margins of marginOf are independent of both, so callers scale them where needed.
 */
import type { TextStyle } from 'react-native';
import { getColorFromConfig } from '@/config/look/colors';
import { member } from '@/config/look/element';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

/** Sizes and colours of the weather screen, which has others at night and on large screens. */
export function useSkyStyles(isNight: boolean, factor: number) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const resolve = (color: unknown, fallback?: string) => getColorFromConfig(customColors, color, scheme, fallback);
  return {
    /** By night a missing colour is the fallback too. */
    colorOf: (element: unknown, nightFallback?: string, fallback?: string) =>
      isNight ? resolve(member(element, 'nightcolor'), nightFallback) : resolve(member(element, 'color'), fallback),
    groundOf: (element: unknown) =>
      isNight ? resolve(member(element, 'nightbackgroundColor'), 'gray') : resolve(member(element, 'backgroundColor')),
    // A value in the element's "android" part wins over its own. Empty and zero values fall
    // through to the defaults, so an unset font size is 20, or 30 at a factor of 1.5.
    textOf: (element: unknown): TextStyle => {
      const own = (key: string) => member(member(element, 'android'), key) || member(element, key);
      return {
        color: resolve(member(element, isNight ? 'nightcolor' : 'color')),
        fontSize: (Number(own('fontSize')) || 20) * factor,
        fontWeight: (own('fontWeight') || 'bold') as TextStyle['fontWeight'],
        fontStyle: (own('fontStyle') || 'normal') as TextStyle['fontStyle'],
        textAlign: (member(element, 'textAlign') || 'left') as TextStyle['textAlign'],
        textAlignVertical: (member(element, 'textAlignVertical') || 'auto') as TextStyle['textAlignVertical'],
      };
    },
    /** A size of the element; 0 counts as unset. */
    sizeOf: (element: unknown, key: string, fallback: number) => (Number(member(element, key)) || fallback) * factor,
  };
}

/**
 * Derived from the hook, so the type follows when a helper changes.
 */
export type SkyStyles = ReturnType<typeof useSkyStyles>;

/**
 * Missing, zero and non-numeric margins all give the fallback; a margin of 0 can't be configured.
 */
export const marginOf = (element: unknown, side: string, fallback: number): number =>
  Number(member(member(element, 'margin'), side)) || fallback;
