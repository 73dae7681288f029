import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PodcastEpisode } from '@/foundation/records/podcast';
import { PlayingCover } from './PlayingCover';

/** Room for the tab bar. */
const ABOVE_EDGE = 57;

export function PodcastPlayerUiSmall({ episode }: { episode: PodcastEpisode }) {
  const { bottom, right } = useSafeAreaInsets();
  return (
    <PlayingCover
      imageUrl={episode.imageUrl}
      size={100}
      style={[styles.button, { bottom: ABOVE_EDGE + bottom, right: 8 + right }]}
    />
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', borderRadius: 5, boxShadow: '0 2px 10px rgba(0, 0, 0, 0.35)' },
});
