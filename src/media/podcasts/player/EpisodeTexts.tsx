/*
 * Shows podcast name, title and description as three texts in a fragment, so the parent view
 * decides on spacing and alignment between them. Names and descriptions pass through flattenHtml
 * because feeds may put markup in them, while the title is shown as it came. Line limits and fixed
 * font scaling keep the block from growing with long feeds or large system fonts.
 */
import { StyleSheet, Text } from 'react-native';
import type { PodcastEpisode } from '@/foundation/records/podcast';
import { useListingLabelColor, useListingLightLabelColor } from '@/ui/look/listingColors';
import { flattenHtml } from '../flattenHtml';

type Props = {
  episode: PodcastEpisode;
  /**
   * A size left out leaves fontSize undefined, so the platform's default applies; the phone's
   * panel gives a title size alone.
   */
  sizes: { podcast?: number; title: number; description?: number };
  /** In the middle of the panel. */
  isCentered?: boolean;
};

/** What is playing: the podcast, the episode and what it is about. */
export function EpisodeTexts({ episode, sizes, isCentered }: Props) {
  const color = useListingLabelColor();
  const lightColor = useListingLightLabelColor();
  const textAlign = isCentered ? 'center' : 'left';
  return (
    <>
      <Text
        allowFontScaling={false}
        numberOfLines={1}
        style={[styles.bold, { color, textAlign, fontSize: sizes.podcast }]}
      >
        {flattenHtml(episode.podcastTitle)}
      </Text>
      <Text
        allowFontScaling={false}
        numberOfLines={2}
        style={[styles.bold, { color, textAlign, fontSize: sizes.title }]}
      >
        {episode.title}
      </Text>
      <Text
        allowFontScaling={false}
        numberOfLines={2}
        style={{ color: lightColor, textAlign, fontSize: sizes.description }}
      >
        {flattenHtml(episode.description)}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({ bold: { fontWeight: 'bold' } });
