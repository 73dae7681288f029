import type { Animated } from 'react-native';

/** How far the picture of a teaser has moved against the list's scrolling: up to `travel` points either way. */
export function getParallax(
  scrollY: Animated.Value | undefined,
  index: number,
  itemHeight: number | undefined,
  travel: number,
) {
  if (!scrollY || !itemHeight || !travel) return 0;
  return scrollY.interpolate({
    inputRange: [(index - 2) * itemHeight, (index - 1) * itemHeight, index * itemHeight],
    outputRange: [-travel, 0, travel],
    extrapolate: 'clamp',
  });
}
