/*
 * Draws a 15-point circle, round by its radius of half that, over its parent's top right corner,
 * where it takes neither room nor touches.
 */
import { StyleSheet, View } from 'react-native';

/** Marks the row of something that is bookmarked. */
export const BookmarkDot = (colors: { backgroundColor: string; borderColor: string }) => (
  <View style={[styles.dot, colors]} />
);

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 3.75,
    right: 3.75,
    width: 15,
    height: 15,
    borderRadius: 7.5,
    borderWidth: 1,
    pointerEvents: 'none',
  },
});
