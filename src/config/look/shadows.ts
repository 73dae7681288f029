/*
 * Turns the shadow settings of a configured element into React Native styles, and reads the
 * shadow's offset as bare numbers. Both paths look up the same nested offset, but the styles are
 * filled through assignFloatValue, while the corrections parse the value themselves and fall back
 * to 0.
 */
import type { ViewStyle } from 'react-native';
import { assignFloatValue } from './assignFloatValue';
import { type ColorScheme, type CustomColors, getConfigColor } from './colors';
import { isElement, member } from './element';

export function getShadowStyles(
  customColors: CustomColors,
  element: unknown,
  scheme: ColorScheme,
  fallback?: string,
): ViewStyle {
  const style: ViewStyle = {};
  const shadow = member(element, 'shadow');
  if (!isElement(shadow)) return style;
  style.shadowColor = getConfigColor(customColors, shadow, scheme, fallback || '#000');
  assignFloatValue(member(shadow, 'opacity'), style, 'shadowOpacity', false, element);
  assignFloatValue(member(shadow, 'radius'), style, 'shadowRadius', false, element);
  assignFloatValue(member(shadow, 'elevation'), style, 'elevation', false, element);
  // Collected apart from the style, so that shadowOffset is left out when neither axis is given.
  // One axis is enough: a height of 2 alone becomes { width: 0, height: 2 }.
  const offset: { width?: number; height?: number } = {};
  assignFloatValue(member(member(shadow, 'offset'), 'width'), offset, 'width', false, element);
  assignFloatValue(member(member(shadow, 'offset'), 'height'), offset, 'height', false, element);
  if (offset.width !== undefined || offset.height !== undefined)
    style.shadowOffset = { width: offset.width ?? 0, height: offset.height ?? 0 };
  return style;
}

function offsetOf(element: unknown, direction: 'width' | 'height'): number {
  const value = member(member(member(element, 'shadow'), 'offset'), direction);
  // A missing offset parses to NaN, which turns into 0 here.
  return Number.parseFloat(String(value)) || 0;
}

export const getShadowHeightCorrection = (element: unknown): number => offsetOf(element, 'height');

/** @public */
export const getShadowWidthCorrection = (element: unknown): number => offsetOf(element, 'width');
