/*
 * Turns an element's `border` object into React Native border styles. Values for the whole border
 * are written first, then each side that is an object adds its own width, colour and corner radii.
 * Numbers go through `assignFloatValue`, which leaves unreadable ones unset.
 */
import type { ViewStyle } from 'react-native';
import { assignFloatValue } from './assignFloatValue';
import { type ColorScheme, type CustomColors, getConfigColor } from './colors';
import { isElement, member } from './element';

/**
 * Corners are configured under top and bottom only; the shorter left and right rows leave both
 * radius names undefined in the loop.
 */
const sides = [
  ['top', 'borderTopWidth', 'borderTopColor', 'borderTopLeftRadius', 'borderTopRightRadius'],
  ['bottom', 'borderBottomWidth', 'borderBottomColor', 'borderBottomLeftRadius', 'borderBottomRightRadius'],
  ['left', 'borderLeftWidth', 'borderLeftColor'],
  ['right', 'borderRightWidth', 'borderRightColor'],
] as const;

const isLineStyle = (value: unknown): value is ViewStyle['borderStyle'] =>
  value === 'solid' || value === 'dotted' || value === 'dashed';

export function getBorderStyles(
  customColors: CustomColors,
  element: unknown,
  scheme: ColorScheme,
  fallback?: string,
): ViewStyle {
  const style: ViewStyle = {};
  const border = member(element, 'border');
  if (!isElement(border)) return style;
  const colorOf = (part: object) => getConfigColor(customColors, part, scheme, fallback);
  assignFloatValue(member(border, 'radius'), style, 'borderRadius', true, element);
  assignFloatValue(member(border, 'width'), style, 'borderWidth', true, element);
  style.borderColor = colorOf(border);
  // Read from the element itself, beside `border` and not inside it.
  const lineStyle = member(element, 'borderStyle');
  if (isLineStyle(lineStyle)) style.borderStyle = lineStyle;
  for (const [name, width, color, leftRadius, rightRadius] of sides) {
    const side = member(border, name);
    if (!isElement(side)) continue;
    assignFloatValue(member(side, 'width'), style, width, false, element);
    // A side without a colour gets the fallback or transparent, not the whole border's colour.
    style[color] = colorOf(side);
    if (leftRadius) assignFloatValue(member(side, 'leftRadius'), style, leftRadius, true, element);
    if (rightRadius) assignFloatValue(member(side, 'rightRadius'), style, rightRadius, true, element);
  }
  return style;
}
