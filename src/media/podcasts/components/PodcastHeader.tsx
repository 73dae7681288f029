/*
 * Draws the head of a podcast's page: the cover on the left, and title, description and episode
 * counts beside it. It accepts a missing feed, in which case cover, title and description are left
 * out while the line of counts remains. Titles and descriptions pass through flattenHtml, as in
 * the grid teaser.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { PodcastFeed } from '@/foundation/records/podcast';
import {
  useListingAreaBgndColor,
  useListingBorderColor,
  useListingLabelColor,
  useListingLightLabelColor,
} from '@/ui/look/listingColors';
import { writeCounts } from '../countEpisodes';
import { flattenHtml } from '../flattenHtml';
import { usePodcastInfo } from '../usePodcastInfo';
import { Cover } from './Cover';

/**
 * Both width and height, so the cover is square.
 */
const COVER = 140;

/** The podcast itself, above its episodes. */
export function PodcastHeader({ feed }: { feed: PodcastFeed | undefined }) {
  const color = useListingLabelColor();
  const lightColor = useListingLightLabelColor();
  const borderBottomColor = useListingBorderColor();
  const backgroundColor = useListingAreaBgndColor();
  // Called without a feed too, since a hook may not be skipped between renders.
  const counts = usePodcastInfo(feed);
  return (
    <View style={[styles.header, { borderBottomColor, backgroundColor }]}>
      {feed ? (
        <View style={styles.cover}>
          <Cover imageUrl={feed.imageUrl} width={COVER} height={COVER} />
        </View>
      ) : null}
      <View style={styles.texts}>
        {feed ? (
          <>
            <Text allowFontScaling={false} numberOfLines={1} style={[styles.title, { color }]}>
              {flattenHtml(feed.title)}
            </Text>
            <Text allowFontScaling={false} numberOfLines={4} style={[styles.description, { color: lightColor }]}>
              {flattenHtml(feed.description)}
            </Text>
          </>
        ) : null}
        <Text allowFontScaling={false} style={{ color }}>
          {writeCounts(counts)}
        </Text>
      </View>
    </View>
  );
}

/**
 * The texts take the width that the cover leaves, so long ones are cut and do not run off the
 * screen: in a window 390 wide that is 390 - 32 - 140 - 16 = 202.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', paddingVertical: 16, marginHorizontal: 16, borderBottomWidth: 2 },
  cover: { marginRight: 16 },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: 24, fontWeight: 'bold' },
  description: { lineHeight: 19 },
});
