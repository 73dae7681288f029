/*
 * Speaks an article sentence by sentence and offers controls for stopping, for the speed and for
 * reading along. `useStoredArticle` loads the record, `listSentences` cuts it up, and
 * `useSpokenIndex` drives the voice and tells which sentence is being spoken. That index also
 * marks and scrolls the text in `SpokenText`. The speed lives in the store, while the open text
 * and the open dial are local state. The end of the text, an error and the stop button all lead to
 * `onStop`.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { applog } from '@/foundation/log/applog';
import type { ArticleObject, ArticleRef } from '@/foundation/records/article';
import { locale } from '@/foundation/texts/locale';
import { showAlert } from '@/platform/alert';
import { speech } from '@/platform/speech';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSpeechSpeed } from '@/store/slices/settingsReducer';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { Slider } from '@/ui/kit/Slider';
import { useArticleConfig } from '../articleConfig';
import { readArticleFile } from '../page/loadArticle';
import { listSentences } from './listSentences';

const log = applog.extend('SpeechControl');

/**
 * `onStop` is expected to take the component away; the voice falls silent when it unmounts.
 */
type Props = {
  article: ArticleRef;
  headerHeight: number;
  onStop: () => void;
};

const MAX_WIDTH = 400;
const EDGE = 16;
/** What the cover of a podcast takes of the lower right corner. */
const PODCAST = 108;
/**
 * Factors of the normal speed.
 */
const [SLOWEST, FASTEST, STEP] = [0.8, 1.5, 0.05];

/** The article's file, as soon as there is one. */
function useStoredArticle(article: ArticleRef): ArticleObject | undefined {
  // Not used in the effect itself, only as a dependency: when the flag changes, a read that found
  // nothing is tried again.
  const isLoaded = useAppSelector(({ contentData }) => contentData.articlelist[article.uuid]?.articleLoaded);
  const [record, setRecord] = useState<ArticleObject>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: an article that has just been loaded can be read
  useEffect(() => {
    // Once a record is found, it is kept and no further read starts.
    if (record) return;
    // Belongs to this run of the effect. The cleanup clears it, so a read that finishes after an
    // unmount or a newer run doesn't set the state.
    let isCurrent = true;
    const read = async () => {
      const found = await readArticleFile(article);
      if (!found) log.warn(`no local article found to start speech: ${article.uuid}`);
      else if (isCurrent) setRecord(found);
    };
    void read();
    return () => {
      isCurrent = false;
    };
  }, [record, article, isLoaded]);
  return record;
}

/** Reads the sentences one after the other, again from its beginning when the speed changes. */
function useSpokenIndex(sentences: string[] | undefined, rate: number, onStop: () => void): number {
  const [index, setIndex] = useState(0);
  // Undefined while the article is still loading, and again past the last sentence.
  const text = sentences?.[index];
  // An empty list is over at once, since 0 >= 0, whereas a list that hasn't been loaded is not.
  const isOver = sentences !== undefined && index >= sentences.length;
  // An effect event sees the latest `onStop` without being a dependency, so a new callback doesn't
  // make the voice start the sentence again.
  const giveUp = useEffectEvent((error: unknown) => {
    log.error('SpeechControl::speak Fehler: ', error);
    void showAlert(locale('shell.speechFailed'));
    onStop();
  });

  // `index` is a dependency besides `text`, because two equal sentences in a row would otherwise
  // leave the effect idle after the first. A new array with the same texts doesn't restart
  // anything.
  useEffect(() => {
    if (text === undefined) return;
    speech.speak({
      text,
      language: 'de',
      rate,
      // Moves on only if this sentence is still the current one. If sentence 3 was started twice
      // because the speed changed, the first report leads to 4 and the second finds 4 and leaves
      // it.
      onDone: () => setIndex((spoken) => (spoken === index ? index + 1 : spoken)),
      onError: (error) => giveUp(error),
    });
  }, [text, index, rate]);

  // Done in an effect, as the caller's state must not be changed during a render.
  useEffect(() => {
    if (isOver) onStop();
  }, [isOver, onStop]);

  // Returns `stop` as the cleanup, so the voice ends when the component unmounts.
  useEffect(() => speech.stop, []);
  return index;
}

/** Reads an article aloud, and shows its text along with it. */
export function SpeechControls({ article, headerHeight, onStop }: Props) {
  const dispatch = useAppDispatch();
  const { elementSettings, layout } = useArticleConfig() ?? {};
  // A missing or zero speed counts as 1.
  const speed = useAppSelector(({ settingsReducer }) => settingsReducer.speechSpeed) || 1;
  const record = useStoredArticle(article);
  const sentences = record && listSentences(record, article.pubday, elementSettings);
  const index = useSpokenIndex(sentences, speed, onStop);
  const [isReading, setIsReading] = useState(false);
  const [hasDial, setHasDial] = useState(false);
  const hasPodcast = useAppSelector(({ podcasts }) => podcasts.currentEpisode !== undefined);
  const insets = useSafeAreaInsets();
  const window = useWindowDimensions();
  // Nothing shows until the file has been read. The return stands below the hooks, which have to
  // run in the same order on each render.
  if (!sentences) return null;

  // Leaves an edge of 16 on both sides: a window of 360 allows 360 - 32 = 328.
  const maxWidth = Math.min(layout?.maxWidth || MAX_WIDTH, window.width - 2 * EDGE);
  // The panel is centred, so the cover needs its 108 + 16 free on both sides. A panel of 400 is
  // clear of it from a width of 648; below that, the right padding grows to 124.
  const isBesidePodcast = hasPodcast && window.width < maxWidth + 2 * (PODCAST + EDGE);
  // Built once and placed by either of the two views below. The first two buttons are toggles.
  const controls = (
    <View key="controls" style={[styles.controls, isReading && styles.readingControls]} testID="test_speech_controls">
      <Control icon="quote-right" label={locale('shell.speechText')} onPress={() => setIsReading(!isReading)} />
      <Control icon="tachometer" label={locale('shell.speechSpeed')} onPress={() => setHasDial(!hasDial)} />
      <Control icon="stop" label={locale('shell.speechStop')} onPress={onStop} testID="test_speech_stop" />
    </View>
  );
  // The thumb is kept within the range, but the text shows the stored speed: 2 puts the thumb at
  // 1.5 and reads ×2.00. Each move is written to the store, which makes the current sentence start
  // again at the new speed.
  const dial = hasDial ? (
    <View key="dial" style={[styles.dial, !isReading && { maxWidth }]} testID="test_speech_speed">
      <Slider
        style={styles.slider}
        testID="test_speech_speed_slider"
        accessibilityLabel={locale('shell.speechSpeed')}
        minimumValue={SLOWEST}
        maximumValue={FASTEST}
        step={STEP}
        value={Math.min(Math.max(speed, SLOWEST), FASTEST)}
        minimumTrackTintColor={LIGHT}
        maximumTrackTintColor="#555"
        thumbTintColor={LIGHT}
        onValueChange={(value) => dispatch(setSpeechSpeed(value))}
      />
      <View style={styles.speed}>
        <Text allowFontScaling={false} style={styles.speedText}>
          ×{speed.toFixed(2)}
        </Text>
      </View>
    </View>
  ) : null;

  // The text covers the article and its controls move to the top. Without a header height, the
  // safe area plus 60 keeps them clear of the upper edge.
  if (isReading) {
    return (
      <View style={styles.cover} testID="test_speech_container">
        <View style={[styles.page, { paddingTop: headerHeight || insets.top + 60 }]} testID="test_speech_panel">
          {controls}
          {dial}
          <SpokenText sentences={sentences} index={index} />
        </View>
      </View>
    );
  }
  // `box-none` lets presses beside the panel reach the article underneath, though this view covers
  // all of it.
  return (
    <View
      pointerEvents="box-none"
      style={[
        styles.cover,
        styles.bottom,
        { paddingBottom: Math.max(insets.bottom, EDGE), paddingRight: isBesidePodcast ? PODCAST + EDGE : EDGE },
      ]}
      testID="test_speech_container"
    >
      <View style={[styles.panel, { maxWidth }]} testID="test_speech_panel">
        {dial}
        {controls}
      </View>
    </View>
  );
}

type ControlProps = { icon: string; label: string; onPress: () => void; testID?: string };

/**
 * What isn't icon or label is handed on to the press area as it is.
 */
const Control = ({ icon, label, ...press }: ControlProps) => (
  <PressArea style={styles.control} accessibilityLabel={label} {...press}>
    <IconViewConfig name={icon} size={28} color={LIGHT} />
  </PressArea>
);

/** The whole text, which follows the voice. */
function SpokenText({ sentences, index }: { sentences: string[]; index: number }) {
  const scroller = useRef<ScrollView>(null);
  // Upper edge of each sentence by its position. A ref, because a new measure needs no render.
  const offsets = useRef<number[]>([]);
  useEffect(() => {
    // Stops 30 above the sentence, so that a bit of the one before stays in view: 500 scrolls to
    // 470, and 10 to 0. A sentence not measured yet counts as 0.
    scroller.current?.scrollTo({ y: Math.max((offsets.current[index] ?? 0) - 30, 0), animated: true });
  }, [index]);
  return (
    <ScrollView ref={scroller} overScrollMode="never" contentContainerStyle={styles.text} testID="test_speech_reader">
      {sentences.map((sentence, position) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: sentences may be alike
          key={position}
          style={[styles.sentence, position === index && styles.spoken]}
          onLayout={({ nativeEvent }) => {
            // Reported again whenever the layout changes, for instance after a rotation, so the
            // offsets stay up to date.
            offsets.current[position] = nativeEvent.layout.y;
          }}
        >
          {sentence}
        </Text>
      ))}
    </ScrollView>
  );
}

/**
 * The components above read this only when they render, after the module has run. The styles below
 * read both colours at once, so these have to be defined before them.
 */
const LIGHT = '#f7f7f7';
const DARK = '#333';

const styles = StyleSheet.create({
  cover: StyleSheet.absoluteFill,
  bottom: { justifyContent: 'flex-end', alignItems: 'center', paddingLeft: EDGE, paddingTop: EDGE },
  panel: { width: '100%', borderRadius: 30, backgroundColor: 'rgba(51, 51, 51, 0.85)' },
  page: { flex: 1, backgroundColor: DARK },
  controls: { height: 72, flexDirection: 'row', paddingHorizontal: 10 },
  readingControls: { height: 90 },
  control: { flex: 1, padding: 5, alignItems: 'center', justifyContent: 'center' },
  dial: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20, paddingTop: 12, gap: 12 },
  slider: { flex: 1, height: 40 },
  speed: {
    minWidth: 40,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: LIGHT,
    paddingHorizontal: 4,
    paddingVertical: 2,
  },
  speedText: { color: LIGHT, textAlign: 'center' },
  text: { padding: 16 },
  sentence: { fontSize: 28, lineHeight: 38, marginBottom: 24, color: '#777' },
  spoken: { color: LIGHT, fontWeight: 'bold' },
});
