/*
 * Shows elapsed time, a slider and remaining time for the place it is given. During a drag the
 * finger's value replaces the episode's position in both times, and the seek is sent when the drag
 * ends. Thus progress from the player can't pull the times away, and the player isn't flooded with
 * seeks.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { Slider } from '@/ui/kit/Slider';
import { useListingLabelColor, useListingLightLabelColor } from '@/ui/look/listingColors';
import type { useEpisodePlace } from './useEpisodePlace';
import { writeTime } from './writePlace';

/** How far the episode has come, to be moved with the finger. */
export function PodcastProgressSlider({ place }: { place: ReturnType<typeof useEpisodePlace> }) {
  const color = useListingLabelColor();
  const trackColor = useListingLightLabelColor();
  // A share of the row and not of the text, so the slider keeps its width when the times grow or
  // the right one is empty.
  const timeWidth = useDeviceType() === 'phone' ? '20%' : '15%';
  /** While the finger is on it, the slider stays with the finger. */
  const [held, setHeld] = useState<number>();
  // Zero stands for a length not known yet: the slider is disabled, its maximum stays at 1 to keep
  // a valid range, and no remaining time is shown.
  const { duration } = place;
  // A finger at the very start holds 0, which must count as held; hence ?? and not ||.
  const position = held ?? place.position;
  return (
    <View style={styles.row}>
      <Text allowFontScaling={false} style={[styles.time, styles.elapsed, { color, width: timeWidth }]}>
        {writeTime(position)}
      </Text>
      <View style={styles.slider}>
        <Slider
          accessibilityLabel={locale('shell.player.position')}
          minimumValue={0}
          maximumValue={Math.max(duration, 1)}
          value={Math.min(place.position, duration)}
          disabled={duration === 0}
          minimumTrackTintColor={color}
          maximumTrackTintColor={trackColor}
          thumbTintColor={color}
          onSlidingStart={setHeld}
          onValueChange={(value) => held !== undefined && setHeld(value)}
          onSlidingComplete={(value) => {
            // With nothing held, onValueChange ignores further values, so a late one can't freeze
            // the times.
            setHeld(undefined);
            place.seekTo(value);
          }}
        />
      </View>
      <Text allowFontScaling={false} style={[styles.time, { color, width: timeWidth }]}>
        {duration ? `-${writeTime(duration - position)}` : ''}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  time: { fontVariant: ['tabular-nums'] },
  elapsed: { textAlign: 'right' },
  slider: { flex: 1, paddingHorizontal: 16 },
});
