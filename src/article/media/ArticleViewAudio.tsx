/*
 * Stores the article's sound as a file, then plays it from there with controls for position and
 * speed. useStoredSound yields the path, the audio player takes it as its source, and the player's
 * status drives the times, the slider and the icon of the middle button. The speed lives in the
 * settings of the store, so it outlasts the component. Times and slider count in seconds of
 * listening, while the player counts in seconds of the recording, so slider values are multiplied
 * by the speed before seeking.
 */
import { useAudioPlayer, useAudioPlayerStatus } from 'expo-audio';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import type { ArticleAudioView } from '@/config/formats/articleControls';
import { getBorderStyles } from '@/config/look/borders';
import { getConfigBackgroundColor, getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getMarginWidth, getMarginWidthFromStyle, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { exists } from '@/foundation/folders/makeFolder';
import { getUserAgentHeaders } from '@/foundation/headers';
import { applog } from '@/foundation/log/applog';
import { buildArticleMP3 } from '@/foundation/paths';
import { documents } from '@/platform/documents';
import { download } from '@/platform/downloads';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSpeechSpeed } from '@/store/slices/settingsReducer';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { Slider } from '@/ui/kit/Slider';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { changeSpeed, toListening, writeTime } from './listeningTime';

const log = applog.extend('ArticleViewAudio');

type Props = {
  conf: ArticleAudioView;
  url: string;
  pubday: string | undefined;
  /** Name of the edition's folder. */
  edition: string;
  uuid: string;
  styleViewAudio: ViewStyle | undefined;
};

/**
 * Defaults for a missing or zero setting; the last one is the seconds of a jump.
 */
const [WIDTH, HEIGHT, SKIP] = [300, 40, 10];

/** The article's sound on the device, fetched once. */
function useStoredSound({ url, pubday, edition, uuid }: Props): string | undefined {
  const [file, setFile] = useState<string>();
  useEffect(() => {
    // Guards against a late result: after a change of article or an unmount, the cleanup clears
    // the flag and the path is dropped. The download itself isn't stopped, so its file can still
    // serve the next visit.
    let isCurrent = true;
    const load = async () => {
      const target = buildArticleMP3(pubday, edition, uuid);
      // The path depends on the day, the edition and the uuid but not on the url, so a file that
      // is already there is used without a request.
      if (!(await exists(target))) {
        const { status } = await download(url, target, { headers: getUserAgentHeaders('') });
        // Throwing skips setFile and leads to the warning below. The path stays undefined, and the
        // player keeps its activity indicator in place of the play button.
        if (status !== 200) throw new Error(`status ${status}`);
      }
      if (isCurrent) setFile(target);
    };
    load().catch((error: unknown) => log.warn(`no sound for article ${uuid}: `, error));
    return () => {
      isCurrent = false;
    };
  }, [url, pubday, edition, uuid]);
  return file;
}

/** Plays the spoken version of an article, which is over when the article is left. */
export function ArticleViewAudio(props: Props) {
  const { conf, styleViewAudio = {} } = props;
  const { frame, icons, timeText } = conf;
  const dispatch = useAppDispatch();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const window = useWindowDimensions();
  // A missing speed or a speed of 0 becomes 1, which matters because toListening divides by it.
  const speed = useAppSelector(({ settingsReducer }) => settingsReducer.speechSpeed) || 1;
  const file = useStoredSound(props);
  // Until the file is stored the source is null and the player has nothing to play.
  const player = useAudioPlayer(file ? documents.toUrl(file) : null);
  const { playing, currentTime, duration, didJustFinish } = useAudioPlayerStatus(player);

  // Takes seconds of the recording and stops at the beginning: a jump back by 10 from second 4
  // would be -6 and becomes 0. A rejected seek is ignored, and the position stays as the player
  // reports it.
  const seek = (seconds: number) => void player.seekTo(Math.max(seconds, 0)).catch(() => {});
  useEffect(() => {
    // The player stays at the end when a recording is over. Pausing and rewinding lets the next
    // press on play begin at the start again.
    if (!didJustFinish) return;
    player.pause();
    player.seekTo(0).catch(() => {});
  }, [player, didJustFinish]);
  useEffect(() => {
    // Brings a new speed to a recording that is being played. A speed chosen during a pause waits
    // for toggle, which sets it before it starts the player.
    if (playing) player.setPlaybackRate(speed, 'medium');
  }, [player, playing, speed]);

  const toggle = () => {
    if (!file) return;
    if (playing) return player.pause();
    player.setPlaybackRate(speed, 'medium');
    player.play();
  };
  // The configured width, or 300, is cut to what the window leaves beside the frame's margins: a
  // window of 320 with margins of 32 gives 288.
  const width = Math.min(frame?.width || WIDTH, window.width - getMarginWidthFromStyle(styleViewAudio));
  const timeWidth = timeText?.width || 1;
  // What remains for the slider between the two times. With a width of 300, no icon margins, times
  // of 40 and a margin width of 10, it is 300 - 80 - 20 = 200.
  const sliderWidth = width - getMarginWidth(icons) - 2 * timeWidth - 2 * getMarginWidth(timeText);

  type Icon = { name?: string; size?: number; color?: unknown } | undefined;
  // An icon without a name yields no button, so the configuration decides which controls exist.
  // The seconds are written over the icon, and only the two jump buttons pass them.
  const button = (icon: Icon, name: string, onPress: () => void, seconds?: number) =>
    icon?.name ? (
      <PressArea size={icon.size} accessibilityLabel={icon.name} testID={`test_audio_${name}`} onPress={onPress}>
        <IconViewConfig name={icon.name} size={icon.size} color={getConfigColor(customColors, icon, scheme)} />
        {seconds ? (
          <Text
            allowFontScaling={false}
            style={[styles.seconds, { color: getConfigColor(customColors, icon, scheme) }]}
          >
            {seconds}
          </Text>
        ) : null}
      </PressArea>
    ) : null;
  // Converts to listening time before writing: 90 seconds of the recording at speed 1.5 take 60
  // seconds and read "01:00". The same conversion serves the time passed and the time left.
  const time = (seconds: number) => (
    <Text style={[getTextElementStyles(customColors, timeText, scheme), { width: timeText?.width }]}>
      {writeTime(toListening(seconds, speed))}
    </Text>
  );
  const { backward, forward } = icons ?? {};
  const spaced = [getMarginStyles(icons), getPaddingStyles(icons)];
  return (
    <View
      testID="test_audio_player"
      style={[
        styleViewAudio,
        styles.frame,
        { width, minHeight: frame?.height || HEIGHT },
        { backgroundColor: getConfigBackgroundColor(customColors, frame, scheme) },
        getBorderStyles(customColors, frame, scheme),
      ]}
    >
      {duration > 0 ? (
        <View style={styles.row}>
          {time(currentTime)}
          <View style={[{ width: sliderWidth }, getMarginStyles(timeText), getPaddingStyles(timeText)]}>
            <Slider
              minimumValue={0}
              maximumValue={toListening(duration, speed)}
              step={1}
              value={toListening(currentTime, speed)}
              onValueChange={(value) => seek(value * speed)}
            />
          </View>
          {time(duration - currentTime)}
        </View>
      ) : null}
      <View style={styles.row}>
        {button(icons?.speedminus, 'speed_minus', () => dispatch(setSpeechSpeed(changeSpeed(speed, -1))))}
        <View style={[styles.row, styles.group, getBorderStyles(customColors, icons, scheme)]}>
          <View style={spaced}>
            {button(backward, 'backward', () => seek(currentTime - (backward?.time || SKIP)), backward?.time || SKIP)}
          </View>
          <View style={spaced}>
            {file ? (
              button(playing ? icons?.pause : icons?.play, 'playpause', toggle)
            ) : (
              <ActivityIndicator size={icons?.play?.size} color={getConfigColor(customColors, icons?.pause, scheme)} />
            )}
          </View>
          <View style={spaced}>
            {button(forward, 'forward', () => seek(currentTime + (forward?.time || SKIP)), forward?.time || SKIP)}
          </View>
        </View>
        {button(icons?.speedplus, 'speed_plus', () => dispatch(setSpeechSpeed(changeSpeed(speed, 1))))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'flex-start', alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  group: { padding: 4, marginHorizontal: 50 },
  seconds: { position: 'absolute', top: 10, left: 9, fontSize: 8, fontWeight: 'bold' },
});
