/*
 * Draws one episode as a row with date, title, description, status and controls. The episode's
 * state is read once here and passed on to both controls and to the status text, so they agree
 * with each other in each render. A tap on the row does much the same as the play control: it
 * pauses a playing episode or makes this one current. The store then reports back through that
 * state.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { RemoteConfig } from '@/config/formats/remoteConfig';
import { getColorFromConfig } from '@/config/look/colors';
import { dayjs } from '@/foundation/dayjs';
import { filterHtmlText } from '@/foundation/html';
import type { PodcastEpisode } from '@/foundation/records/podcast';
import { useAppDispatch } from '@/store/hooks';
import { setCurrentEpisode, setIsPlaying } from '@/store/slices/podcasts';
import { ReadMoreText } from '@/ui/kit/ReadMoreText';
import { testID } from '@/ui/kit/testIds';
import { useListingAreaBgndColor, useListingLabelColor, useListingLightLabelColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { readFeedDate } from '../feeds/readFeedDate';
import { useEpisodeState } from '../useEpisodeState';
import { writeStatus } from '../writeStatus';
import { DownloadControl, PlayControl } from './EpisodeControls';

type Props = { episodeConfig: PodcastEpisode; podcastsUI: RemoteConfig['podcastsUI'] };

/**
 * Stands for no limit: a config without a number of lines, or with 0, shows the description in
 * full.
 */
const ALL_LINES = 999;

/**
 * A date that readFeedDate cannot turn into a time leaves the line empty. The test is for
 * undefined, so that a time of 0 would still be written.
 */
function writeDate(pubDate: string | undefined): string {
  const time = readFeedDate(pubDate);
  return time === undefined ? '' : dayjs(time).format('LL');
}

/** An episode: what it is about, and the buttons to hear and to keep it. */
export function PodcastEpisodeItem({ episodeConfig: episode, podcastsUI }: Props) {
  const dispatch = useAppDispatch();
  // Read in the row and not in each control, because the tap on the row and the status text need
  // it as well.
  const state = useEpisodeState(episode);
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const color = useListingLabelColor();
  const lightColor = useListingLightLabelColor();
  const backgroundColor = useListingAreaBgndColor();
  const { lines, readmoreColor } = podcastsUI?.episode?.description ?? {};
  // Each line break, together with the blank lines and the indentation after it, shrinks to a
  // single break, so paragraphs follow each other without gaps. If nothing is left of the text,
  // its whole block with the margin is dropped.
  const description = filterHtmlText(episode.description)?.replace(/\n\s+/g, '\n');

  // During buffering a tap on the row does nothing; the indicator in the play control is what
  // stops it then.
  const press = () => {
    if (state.isBuffering) return;
    dispatch(state.isPlaying ? setIsPlaying(false) : setCurrentEpisode(episode));
  };
  // Not being accessible as a whole keeps the row from swallowing its children, so screen readers
  // can reach the texts and buttons one by one.
  return (
    <Pressable accessible={false} style={[styles.row, { backgroundColor }]} onPress={press} {...testID('episode')}>
      <Text allowFontScaling={false} style={[styles.date, { color: lightColor }]}>
        {writeDate(episode.pubDate)}
      </Text>
      <Text allowFontScaling={false} style={[styles.title, { color }]}>
        {episode.title}
      </Text>
      {description ? (
        <View style={styles.description}>
          <ReadMoreText
            text={description}
            lines={lines || ALL_LINES}
            textStyle={[styles.text, { color: lightColor }]}
            readMoreStyle={[styles.more, { color: getColorFromConfig(customColors, readmoreColor, scheme, 'orange') }]}
          />
        </View>
      ) : null}
      <View style={styles.controls}>
        <View style={styles.play}>
          <PlayControl episode={episode} state={state} />
          <Text allowFontScaling={false} style={[styles.status, { color: lightColor }]} {...testID('episode_status')}>
            {writeStatus(episode, state)}
          </Text>
        </View>
        <DownloadControl episode={episode} state={state} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 16, marginHorizontal: 16 },
  date: { fontSize: 12, marginBottom: 6 },
  title: { fontSize: 18, fontWeight: 'bold', marginTop: 2, marginBottom: 8 },
  description: { marginBottom: 28 },
  text: { fontSize: 14, lineHeight: 20 },
  more: { fontWeight: 'bold', textDecorationLine: 'underline' },
  controls: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  play: { flexDirection: 'row', alignItems: 'center' },
  status: { fontSize: 14, marginLeft: 8 },
});
