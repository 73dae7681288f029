/*
 * Stacks the large player for phones: cover, texts, controls and slider, centred one below the
 * other. Buttons and slider share one place, so jumps and drags work on the same position and
 * duration.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PodcastEpisode } from '@/foundation/records/podcast';
import { EpisodeTexts } from './EpisodeTexts';
import { PlayerControls, PowerButton } from './PlayerControls';
import { PlayerPanel } from './PlayerPanel';
import { PlayingCover } from './PlayingCover';
import { PodcastProgressSlider } from './PodcastProgressSlider';
import { useEpisodePlace } from './useEpisodePlace';

export function PodcastPlayerUiLargePhone({ episode }: { episode: PodcastEpisode }) {
  // The larger value wins: an inset of 34 gives a padding of 34, an inset of 0 still gives 16.
  const { bottom } = useSafeAreaInsets();
  const place = useEpisodePlace(episode);
  return (
    <PlayerPanel style={[styles.panel, { paddingBottom: Math.max(bottom, 16) }]}>
      <PlayingCover imageUrl={episode.imageUrl} size={120} />
      <View style={styles.texts}>
        <EpisodeTexts episode={episode} sizes={{ title: 16 }} isCentered />
      </View>
      <PlayerControls jumpSize={20} playSize={40} seekBy={place.seekBy} />
      <PodcastProgressSlider place={place} />
      <PowerButton style={{ top: 16, right: 16 }} />
    </PlayerPanel>
  );
}

/**
 * The texts stretch against the panel's centring, so that they have the full width to wrap and
 * centre in.
 */
const styles = StyleSheet.create({
  panel: { alignItems: 'center', paddingTop: 16 },
  texts: { padding: 16, gap: 2, alignSelf: 'stretch' },
});
