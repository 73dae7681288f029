import type { ViewStyle } from 'react-native';
import { getBorderStyles } from '@/config/look/borders';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { member } from '@/config/look/element';
import { getShadowStyles } from '@/config/look/shadows';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

/** Background, border and shadow of a page, a cell or a part of one. What it holds stays inside round corners. */
export function useBoxLook(element: unknown): ViewStyle {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const border = getBorderStyles(customColors, element, scheme);
  return {
    ...(member(element, 'backgroundColor') !== undefined && {
      backgroundColor: getConfigBackgroundColor(customColors, element, scheme),
    }),
    ...border,
    ...(border.borderRadius && { overflow: 'hidden' }),
    ...getShadowStyles(customColors, element, scheme),
  };
}
