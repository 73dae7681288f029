import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PodcastEpisode } from '@/foundation/records/podcast';
import { PlayingCover } from './PlayingCover';

const SIZE = 100;
/** Room for the tab bar. */
const ABOVE_EDGE = 57;
/** What lists leave free at their end, so that the player hides none of their buttons for good. */
export const PLAYER_ROOM = ABOVE_EDGE + SIZE + 8;

export function PodcastPlayerUiSmall({ episode }: { episode: PodcastEpisode }) {
  const { bottom, right } = useSafeAreaInsets();
  return (
    <PlayingCover
      imageUrl={episode.imageUrl}
      size={SIZE}
      style={[styles.button, { bottom: ABOVE_EDGE + bottom, right: 8 + right }]}
    />
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', borderRadius: 5, boxShadow: '0 2px 10px rgba(0, 0, 0, 0.35)' },
});
