/*
 * Draws one podcast as a pressable row: cover on the left, title, description and episode counts
 * on the right. The store tells whether the podcast has news; that one flag tints the row and lays
 * a mark over the cover. Texts from the feed go through flattenHtml before they are shown, and the
 * counts become a sentence in writeCounts. A press opens the podcast's screen with the id alone,
 * so the feed itself isn't handed over.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getColorFromConfig } from '@/config/look/colors';
import type { PodcastFeed } from '@/foundation/records/podcast';
import type { AppNavigation } from '@/navigation/routes';
import { Picture } from '@/platform/picture';
import { useAppSelector } from '@/store/hooks';
import { PressArea } from '@/ui/kit/PressArea';
import { testID } from '@/ui/kit/testIds';
import { useListingLabelColor, useListingLightLabelColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useStaticPicture } from '@/ui/look/useStaticPicture';
import { writeCounts } from '../countEpisodes';
import { flattenHtml } from '../flattenHtml';
import { usePodcastInfo } from '../usePodcastInfo';
import { Cover } from './Cover';

const COVER = 140;

/** Tells of an episode that the reader has not seen yet: the publisher's picture, else a dot. */
function UpdateMark() {
  // Without this setting both values are undefined, where taking them apart would otherwise throw.
  // A missing opacity is drawn as 1.
  const { banner, opacity } = useConfig('podcastsUI.updated') ?? {};
  const address = useStaticPicture(banner);
  // Both hooks have run before this early return, so their order stays the same whether a picture
  // or the dot is drawn.
  if (!address) return <View style={styles.dot} {...testID('podcast_updated')} />;
  return (
    <Picture
      source={address}
      contentFit="contain"
      style={[styles.banner, { opacity: opacity || 1 }]}
      accessibilityLabel=""
      {...testID('podcast_updated')}
    />
  );
}

type Props = { podcastId: string; podcastConfig: PodcastFeed };

export function PodcastListItem({ podcastId, podcastConfig }: Props) {
  const navigation = useNavigation<AppNavigation>();
  // The presence of the key decides, not what is stored under it, so an entry has to be removed to
  // end the marking. The selector returns a plain boolean, which lets the row ignore changes to
  // other podcasts.
  const isUpdated = useAppSelector(({ podcasts }) => Object.hasOwn(podcasts.updatedPodcasts ?? {}, podcastId));
  // Read for every row, since hooks can't depend on isUpdated; the colour is used only when the
  // flag is set.
  const updatedColor = useConfig('podcastsUI.updated.backgroundColor');
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const color = useListingLabelColor();
  const lightColor = useListingLightLabelColor();
  const counts = usePodcastInfo(podcastConfig);
  return (
    <PressArea
      style={[
        styles.row,
        isUpdated && { backgroundColor: getColorFromConfig(customColors, updatedColor, scheme, 'transparent') },
      ]}
      onPress={() => navigation.navigate('PodcastScreen', { podcastId })}
      {...testID(`podcast_${podcastId}`)}
    >
      <View style={styles.cover}>
        <Cover imageUrl={podcastConfig.imageUrl} width={COVER} height={COVER} />
        {isUpdated ? <UpdateMark /> : null}
      </View>
      <View style={styles.texts}>
        <Text allowFontScaling={false} numberOfLines={1} style={[styles.title, { color }]}>
          {flattenHtml(podcastConfig.title)}
        </Text>
        <Text allowFontScaling={false} numberOfLines={4} style={[styles.description, { color: lightColor }]}>
          {flattenHtml(podcastConfig.description)}
        </Text>
        <Text allowFontScaling={false} numberOfLines={1} style={{ color: lightColor }}>
          {writeCounts(counts)}
        </Text>
      </View>
    </PressArea>
  );
}

/**
 * The marks are placed from the right edge of the cover's box, which is 140 + 16 = 156 wide. So
 * the banner's 16 equals the padding and puts it flush with the picture, while the dot's 24 leaves
 * it 8 inside. Change the padding and both have to follow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 16, marginHorizontal: 16, borderRadius: 5 },
  cover: { paddingRight: 16 },
  banner: { position: 'absolute', top: 0, right: 16, width: 56, height: 56 },
  dot: {
    position: 'absolute',
    top: 8,
    right: 24,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: '#fff',
    backgroundColor: '#de7310ff',
  },
  texts: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: 16, fontWeight: 'bold' },
  description: { lineHeight: 19 },
});
