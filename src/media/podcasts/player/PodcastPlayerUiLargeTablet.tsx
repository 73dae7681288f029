/*
 * Arranges the large player for tablets in a row: cover, then texts above the slider, then the
 * buttons. Texts and slider share the width that cover and buttons leave. One place feeds both the
 * slider and the jumps.
 */
import { StyleSheet, View } from 'react-native';
import type { PodcastEpisode } from '@/foundation/records/podcast';
import { EpisodeTexts } from './EpisodeTexts';
import { PlayerControls, PowerButton } from './PlayerControls';
import { PlayerPanel } from './PlayerPanel';
import { PlayingCover } from './PlayingCover';
import { PodcastProgressSlider } from './PodcastProgressSlider';
import { useEpisodePlace } from './useEpisodePlace';

export function PodcastPlayerUiLargeTablet({ episode }: { episode: PodcastEpisode }) {
  const place = useEpisodePlace(episode);
  return (
    <PlayerPanel style={styles.panel}>
      <PlayingCover imageUrl={episode.imageUrl} size={180} />
      <View style={styles.middle}>
        <EpisodeTexts episode={episode} sizes={{ podcast: 16, title: 20, description: 16 }} />
        <PodcastProgressSlider place={place} />
      </View>
      <View style={styles.controls}>
        <PowerButton style={{ top: 0, right: 0 }} />
        <PlayerControls jumpSize={24} playSize={48} seekBy={place.seekBy} />
      </View>
    </PlayerPanel>
  );
}

/**
 * The sizes depend on each other: 212 is the cover of 180 with 16 of padding above and below, and
 * 128 holds two jumps of 24, the play button of 48 and its margins of 16.
 */
const styles = StyleSheet.create({
  panel: { height: 212, flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
  middle: { flex: 1, justifyContent: 'space-between', paddingVertical: 8, paddingHorizontal: 32 },
  controls: { width: 128, justifyContent: 'center', alignItems: 'center' },
});
