import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** A page view fills its parent, but keeps to a height that its owner gives. */
export function fillUnlessSized(style: StyleProp<ViewStyle>): StyleProp<ViewStyle> {
  const { height, flex } = StyleSheet.flatten(style) ?? {};
  return height === undefined && flex === undefined ? [{ flex: 1 }, style] : style;
}
