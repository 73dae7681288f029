/*
 * Turns a spinner endlessly around a resting icon for as long as it is mounted. One animated value
 * runs from 0 to 1 and is translated into an angle. Whether a handler was given decides both if it
 * can be pressed and what it is called for screen readers.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { useListingLightLabelColor } from '@/ui/look/listingColors';

type Props = { size: number; innerIcon: string; onPress?: () => void };

/**
 * Milliseconds for one full turn, so two turns a second.
 */
const TURN = 500;

/** A spinner with an icon inside, that can be stopped when a handler is given. */
export function PodcastStoppableActivityIndicator({ size, innerIcon, onPress }: Props) {
  const color = useListingLightLabelColor();
  // Kept in state so that every render uses the same value; a new one each time would restart the
  // effect below.
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Linear, because the default easing would slow down at the end of every turn.
    const options = { toValue: 1, duration: TURN, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' };
    const turning = Animated.loop(Animated.timing(turn, options));
    turning.start();
    // The loop has no end of its own.
    return () => turning.stop();
  }, [turn]);

  // Both ends look alike, so the jump from 1 back to 0 can't be seen.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <PressArea
      size={size}
      disabled={!onPress}
      accessibilityLabel={locale(onPress ? 'shell.player.pause' : 'shell.player.loading')}
      accessibilityState={{ busy: true }}
      style={{ width: size, height: size }}
      onPress={onPress}
    >
      <Animated.View style={{ transform: [{ rotate }] }}>
        <IconViewConfig name="spinner-third" size={size} color={color} />
      </Animated.View>
      <View style={[styles.inner, { top: size / 4, left: size / 4 }]}>
        <IconViewConfig name={innerIcon} size={size / 2} color={color} />
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({ inner: { position: 'absolute' } });
