/*
 * Lays a pressable ground along the bottom edge and puts the controls of the phone or tablet
 * layout on it. Buttons inside take their own presses, so a tap that none of them takes reaches
 * the ground and toggles the large player. The ground isn't accessible itself; otherwise screen
 * readers would meet one element instead of the buttons within.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useAppDispatch } from '@/store/hooks';
import { toggleLargePlayer } from '@/store/slices/podcasts';
import { testID } from '@/ui/kit/testIds';
import { useListingAreaBgndColor, useListingLabelColor } from '@/ui/look/listingColors';
import { darken } from './darken';

/** The large player's ground along the bottom edge. A tap beside the controls makes the player small again. */
export function PlayerPanel({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) {
  const dispatch = useAppDispatch();
  // A colour that darken can't read comes back unchanged.
  const backgroundColor = darken(useListingAreaBgndColor(), 10);
  const borderTopColor = useListingLabelColor();
  return (
    <Pressable
      accessible={false}
      focusable={false}
      style={[styles.panel, { backgroundColor, borderTopColor }, style]}
      onPress={() => dispatch(toggleLargePlayer())}
      {...testID('podcast_player_large')}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', left: 0, right: 0, bottom: 0, borderTopWidth: 0.5 },
});
