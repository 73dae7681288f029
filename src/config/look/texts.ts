/*
 * Builds text styles from configured elements, along with the margins and height of a text block
 * and its font family. Sizes pass through firstNumber, which takes the first readable candidate,
 * so the order of its arguments is the order of precedence: Android value, own value, default.
 * Results are fresh objects and the element is only read.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { type ColorScheme, type CustomColors, getConfigColor } from './colors';
import { member } from './element';
import { getMarginStyles } from './insets';

const copiedKeys = ['textAlign', 'textAlignVertical', 'textTransform', 'textDecorationLine'] as const;

/** The first value that reads as a number. */
function firstNumber(...values: unknown[]): number | undefined {
  for (const value of values) {
    // Units are dropped, so '14px' reads as 14, while undefined, null and words give NaN and are
    // passed over.
    const number = Number.parseFloat(String(value));
    if (!Number.isNaN(number)) return number;
  }
  return undefined;
}

/** The style of a configured text; values of its `android` block come before its own. */
export function getTextElementStyles(
  customColors: CustomColors,
  element: unknown,
  scheme: ColorScheme,
  defaultColor?: string,
  defaultFontSize?: number,
  factor?: number,
  maxFontSize?: number,
): TextStyle {
  const android = member(element, 'android');
  const own = (key: string) => member(android, key) ?? member(element, key);
  // A factor of 0 counts as none given.
  const scale = factor || 1;
  const size = firstNumber(member(android, 'fontSize'), member(element, 'fontSize'), defaultFontSize) ?? 12;
  // The size loses its fraction before it is scaled, and the limit applies last: 14.6 with factor
  // 1.5 gives 21.
  const style: Record<string, unknown> = {
    color: getConfigColor(customColors, element, scheme, defaultColor || '#000'),
    fontSize: Math.min(Math.trunc(size) * scale, maxFontSize || 999),
  };
  const set = (key: keyof TextStyle, value: unknown) => {
    if (value !== undefined && value !== null) style[key] = value;
  };
  set('fontFamily', own('font'));
  set('fontStyle', own('fontStyle'));
  set('fontWeight', own('fontWeight'));
  // These keys are taken from the element itself; an android block has no say in them.
  for (const key of copiedKeys) set(key, member(element, key));
  // The element's own line height switches the whole step on. One given for Android alone is
  // ignored, but it wins over the own value when both exist.
  if (member(element, 'lineHeight')) {
    const lineHeight = firstNumber(member(android, 'lineHeight'), member(element, 'lineHeight'));
    if (lineHeight !== undefined) style.lineHeight = Math.trunc(lineHeight) * scale;
  }
  return style as TextStyle;
}

/** The margins of a text element and the height that its lines need. */
export function getMarginWithHeightStyles(element: unknown, lines: number): ViewStyle {
  // Neither truncated nor scaled, unlike the size in getTextElementStyles.
  const size = firstNumber(member(member(element, 'android'), 'fontSize'), member(element, 'fontSize')) ?? 12;
  return { ...getMarginStyles(element), height: size * lines * 1.35 };
}

export function getFontFamily(element: unknown): string | undefined {
  const family = member(element, 'fontFamily');
  // A family is either one name or an object with a name per platform, of which the android entry
  // is used.
  const name = typeof family === 'string' ? family : member(family, 'android');
  return typeof name === 'string' ? name : undefined;
}
