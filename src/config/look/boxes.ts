import type { ViewStyle } from 'react-native';
import { getBorderStyles } from './borders';
import { type ColorScheme, type CustomColors, getConfigBackgroundColor } from './colors';
import { member } from './element';
import { getPaddingStyles } from './insets';

/** Padding, border and background of a box, as far as the element has them. */
export const getBoxStyles = (customColors: CustomColors, element: unknown, scheme: ColorScheme): ViewStyle => ({
  ...getPaddingStyles(element),
  ...getBorderStyles(customColors, element, scheme),
  ...(member(element, 'backgroundColor') === undefined
    ? {}
    : { backgroundColor: getConfigBackgroundColor(customColors, element, scheme) }),
});
