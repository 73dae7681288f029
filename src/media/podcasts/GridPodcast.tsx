/*
 * Draws the grid cell of one podcast. GridPodcast looks up the feed in the store by the configured
 * name and shows an error cell if either is missing; otherwise Teaser arranges the cover and three
 * texts, side by side or stacked, by the measured shape of the cell. PlayNewest lies over the
 * cover, where a tap makes the feed's first episode the current one, while a tap on the rest of
 * the cell opens the podcast's screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { getColorFromConfig } from '@/config/look/colors';
import { getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { applog } from '@/foundation/log/applog';
import type { PodcastFeed } from '@/foundation/records/podcast';
import { locale } from '@/foundation/texts/locale';
import { GridError } from '@/grid/components/GridError';
import type { GridCellProps } from '@/grid/gridParts';
import type { AppNavigation } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setCurrentEpisode } from '@/store/slices/podcasts';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID, testID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { asSet } from './asSet';
import { Cover } from './components/Cover';
import { writeCounts } from './countEpisodes';
import { flattenHtml } from './flattenHtml';
import { usePodcastInfo } from './usePodcastInfo';

const log = applog.extend('GridPodcast');

/** Cells wider than this have the cover beside the texts. */
const WIDE = 1.618;

/** A podcast's teaser, which plays its newest episode. */
export function GridPodcast({ config }: GridCellProps) {
  const { podcastName } = config;
  // Also undefined while the store holds no feeds at all, so the error cell gives way to the
  // teaser as soon as the named feed turns up.
  const feed = useAppSelector(({ podcasts }) => (podcastName ? podcasts.feeds?.[podcastName] : undefined));
  // Undefined exactly when both the name and its feed are there; otherwise the text is used for
  // the log and for the error cell alike.
  const fault = podcastName
    ? feed
      ? undefined
      : `GridPodcast: unknown podcast "${podcastName}"`
    : 'GridPodcast: missing podcastName attribute';

  // Logging in an effect keyed on the text writes a fault once per mount or change, not on each
  // render.
  useEffect(() => {
    if (fault) log.error(fault);
  }, [fault]);

  // The tests after fault add no case of their own; they let the compiler see that feed and name
  // are defined below.
  if (fault || !feed || !podcastName) return <GridError message={fault ?? ''} />;
  return <Teaser name={podcastName} feed={feed} layout={config.layout} />;
}

type Props = { name: string; feed: PodcastFeed; layout: GridCellProps['config']['layout'] };

/**
 * Split from GridPodcast so that its hooks run only with a feed at hand. A config without a layout
 * becomes an empty object, which leaves each text and the icon to their defaults.
 */
function Teaser({ name, feed, layout = {} }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const counts = usePodcastInfo(feed);
  const { size, measured } = useMeasuredSize();
  // Before the first measurement the cell is laid out as a column. Then 400 by 200 gives 2 and
  // becomes a row, while 300 by 200 gives 1.5 and stays a column.
  const isWide = size !== undefined && size.width / size.height > WIDE;
  const textLook = (element: unknown) => getTextElementStyles(customColors, element, scheme);
  // The flex values add up to 4 and swap places: in a row the cover takes 1.528 of 4, about 38
  // percent of the width, and in a column 2.472 of 4, about 62 percent of the height.
  return (
    <Pressable
      {...measured}
      style={[styles.fill, { flexDirection: isWide ? 'row' : 'column' }]}
      onPress={() => navigation.navigate('PodcastScreen', { podcastId: name })}
      {...testID(`podcast_cell_${name}`)}
    >
      <View style={{ flex: isWide ? 1.528 : 2.472 }}>
        <Cover imageUrl={feed.imageUrl} width="100%" height="100%" radius={0}>
          <PlayNewest feed={feed} icon={layout.icon} />
        </Cover>
      </View>
      <View
        style={[
          { flex: isWide ? 2.472 : 1.528, justifyContent: isWide ? 'space-around' : 'space-between' },
          getPaddingStyles(layout.contentBox),
        ]}
      >
        <Text allowFontScaling={false} numberOfLines={layout.title?.lines ?? 1} style={textLook(layout.title)}>
          {flattenHtml(feed.title)}
        </Text>
        <Text
          allowFontScaling={false}
          numberOfLines={layout.description?.lines ?? 5}
          style={textLook(layout.description)}
        >
          {flattenHtml(feed.description)}
        </Text>
        <Text allowFontScaling={false} numberOfLines={1} style={textLook(layout.metadata)}>
          {writeCounts(counts)}
        </Text>
      </View>
    </Pressable>
  );
}

type PlayProps = { feed: PodcastFeed; icon: { name?: string; size?: number; color?: unknown } | undefined };

/** There while the newest episode can be heard. */
function PlayNewest({ feed, icon }: PlayProps) {
  const dispatch = useAppDispatch();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // A connection whose state is still unknown counts as offline, because only a plain true passes.
  const isReachable = useNetInfo()?.isInternetReachable === true;
  // The first entry is taken as the newest, so this relies on the order of the feed's episodes.
  const [episode] = feed.episodes ?? [];
  // Hooks have to run before the early return below, hence the fallback for a feed without
  // episodes; the answer does not matter then. Asking through asSet avoids building a set on each
  // store change.
  const isLoaded = useAppSelector(({ podcasts }) => asSet(podcasts.loadedEpisodes).has(episode?.guid ?? ''));
  // An episode listed in loadedEpisodes keeps its button without a connection. Where there is no
  // button, nothing covers the picture and a tap on it opens the podcast's screen too.
  if (!episode || !(isReachable || isLoaded)) return null;
  return (
    <PressArea
      style={[StyleSheet.absoluteFill, styles.play]}
      accessibilityLabel={locale('shell.player.play')}
      onPress={() => dispatch(setCurrentEpisode(episode))}
      {...buttonTestID('podcast_play')}
    >
      <IconViewConfig
        name={icon?.name || 'play-circle'}
        size={icon?.size || 96}
        color={getColorFromConfig(customColors, icon?.color, scheme, '#fff')}
      />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  play: { alignItems: 'center', justifyContent: 'center' },
});
