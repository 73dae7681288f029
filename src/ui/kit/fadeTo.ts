/*
 * Builds a timed animation for the caller to start, natively driven except on the web.
 */
import { Animated, Platform } from 'react-native';

export const fadeTo = (opacity: Animated.Value, toValue: number, duration: number, delay = 0) =>
  Animated.timing(opacity, { toValue, duration, delay, useNativeDriver: Platform.OS !== 'web' });
