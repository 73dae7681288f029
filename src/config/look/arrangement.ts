/*
 * Reads flexbox settings from a configuration element into React Native styles. The first function
 * fills in defaults for content and items, whereas the second returns only the keys that the
 * element gives.
 */
import type { ViewStyle } from 'react-native';
import { member } from './element';

/** The values are used as they stand: views ignore what they don't know. */
export function getJustifyStyles(element: unknown): Pick<ViewStyle, 'justifyContent' | 'alignItems' | 'alignSelf'> {
  const style: Record<string, unknown> = {
    justifyContent: member(element, 'justifyContent') || 'flex-start',
    alignItems: member(element, 'alignItems') || 'stretch',
  };
  const alignSelf = member(element, 'alignSelf');
  // Left out when empty, so the parent's `alignItems` still decides.
  if (alignSelf) style.alignSelf = alignSelf;
  return style;
}

export function getFlexStyles(element: unknown): Pick<ViewStyle, 'flexDirection' | 'flexWrap'> {
  const style: Record<string, unknown> = {};
  for (const key of ['flexDirection', 'flexWrap']) {
    const value = member(element, key);
    if (value) style[key] = value;
  }
  return style;
}
