/*
 * Runs the archive search: a search bar, a box of earlier words, and the hits in a list chosen by
 * the server's traits. A word from the bar, the box or the opening parameter goes through
 * `doSearch` to HitSearch, whose progress comes back through useHitSearch and is drawn as error,
 * count, spinner and rows. Nearing the end of the list calls `doNextSearch` for another block. The
 * hits stay in HitSearch; the component's own state is the word, whether the opening word is still
 * due, and whether the box is open.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useServer } from '@/backends/backends';
import { useServerAccess } from '@/backends/useServerAccess';
import { useConfig } from '@/config/accessors/configValue';
import { applog } from '@/foundation/log/applog';
import { offlineAlert } from '@/foundation/offlineAlert';
import type { FoundHit } from '@/foundation/records/search';
import { locale } from '@/foundation/texts/locale';
import { useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { DismissibleModal } from '@/ui/kit/DismissibleModal';
import { screenTestID, searchTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useActivityColor, useListingBorderColor, useListingMainBgndColor } from '@/ui/look/listingColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { useReaction } from '@/ui/useReaction';
import { SearchBar } from '../bar/SearchBar';
import { CountLine, writeCount } from '../CountLine';
import { selectBlocksize } from '../requests/HitSearch';
import { useHitSearch } from '../requests/useHitSearch';
import { ResultArticleList } from '../results/ResultArticleList';
import { ResultHugoList } from '../results/ResultHugoList';
import { ResultList } from '../results/ResultList';
import { SearchError } from '../SearchError';
import { SearchLastWordsScreen } from './SearchLastWordsScreen';

const log = applog.extend('search');

const HISTORY_TOP = 100;
/** Of the search bar and the hits under it. */
const MOST_WIDTH = 1000;

/** The archive search with its hits. `searchString` is searched for as soon as that is possible. */
export function Search({ searchString = '' }: { searchString?: string }) {
  const { search, state, isSearching, error } = useHitSearch();
  const navigation = useNavigation();
  // Changes only through `doSearch`, so it is the word last handed in and not what is being typed.
  // The rows split it into the words to mark.
  const [word, setWord] = useState(searchString);
  const [isGivenWordOpen, setGivenWordOpen] = useState(searchString !== '');
  const [isHistoryShown, setHistoryShown] = useState(false);
  // The hits wait until `size` is known, since the rows are given its width.
  const { size, measured } = useMeasuredSize();
  // Only a definite `false` counts as offline; an unknown state lets the search go ahead.
  const isOffline = useNetInfo()?.isInternetReachable === false;
  const access = useServerAccess();
  const hasMainEdition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition !== undefined);
  const ui = useConfig('search.UI');
  const backgroundColor = useListingMainBgndColor();

  // A blank word is kept but starts no search, so the earlier hits stay. Offline, the alert takes
  // the place of the search.
  const doSearch = (wanted: string) => {
    setWord(wanted);
    if (!wanted.trim()) return;
    if (isOffline) return void offlineAlert();
    Keyboard.dismiss();
    void search.begin(wanted, { of: 'screen' });
  };
  // The list can near its end again while a block is on its way, so calls during a search are
  // dropped.
  const doNextSearch = () => {
    // A hidden list has no height, and would ask for more without end.
    if (isSearching || !navigation.isFocused()) return;
    if (isOffline) return void offlineAlert();
    void search.next();
  };
  // Choosing a word doesn't dismiss the box by itself, so it is closed here. The word that was
  // searched for last isn't searched for again.
  const doSearchWithHistoryWord = (chosen: string) => {
    log.info(`search for '${chosen}' again`);
    setHistoryShown(false);
    if (chosen !== word) doSearch(chosen);
  };

  // The opening word waits until there is both access and a main edition. Offline it goes ahead at
  // once to bring up the alert, which uses it up as well. Clearing the flag keeps later changes of
  // the three values from starting the search again.
  useReaction('search for the word that the screen was opened with', [access, hasMainEdition, isOffline], () => {
    if (!isGivenWordOpen || !(isOffline || (access && hasMainEdition))) return;
    setGivenWordOpen(false);
    doSearch(word);
  });

  // Undefined until there is a result, which hides the count; 0 shows the count without a list.
  // While a search runs, the spinner stands by itself if there are no hits yet, and below the rows
  // otherwise.
  const count = state?.result?.length;
  return (
    <View {...measured} style={[styles.screen, { backgroundColor }]} {...screenTestID('search')}>
      <SearchBar
        config={ui?.searchBarConfig}
        accessible={ui?.accessible}
        searchElement={word}
        rightIconPressed={() => setHistoryShown(!isHistoryShown)}
        startSearch={doSearch}
        width={size && Math.min(size.width, MOST_WIDTH)}
      />
      {error ? <SearchError message={error} isAlone={!count} /> : null}
      {count === undefined ? null : <HitCount count={count} />}
      {isSearching && !count ? <Activity /> : null}
      <HistoryBox isShown={isHistoryShown} close={() => setHistoryShown(false)} choose={doSearchWithHistoryWord} />
      {!isHistoryShown && count && size ? (
        <Results
          result={state?.result ?? []}
          articleList={state?.articleList ?? []}
          startItem={state?.startItem ?? 0}
          query={word}
          parentWidth={size.width}
          searchNext={doNextSearch}
          footer={isSearching ? <Activity /> : null}
        />
      ) : null}
    </View>
  );
}

function Activity() {
  const color = useActivityColor();
  return (
    <View style={styles.activity}>
      <ActivityIndicator size="large" color={color} />
    </View>
  );
}

/** Of all hits so far, also of those that can't be opened. */
function HitCount({ count }: { count: number }) {
  const config = useConfig('search.UI.searchResultCountConfig');
  const { textColor } = useDefaultColors();
  if (config) return <CountLine config={config} text={writeCount(config, count)} />;
  return (
    <View style={styles.count}>
      <Text
        allowFontScaling={false}
        aria-live="polite"
        style={[styles.countText, { color: textColor }]}
        {...searchTestID('result_count')}
      >
        {locale('search.results') + count}
      </Text>
    </View>
  );
}

type HistoryProps = { isShown: boolean; close: () => void; choose: (word: string) => void };

/**
 * The word list hands over the chosen word through its `onClose`, while dismissing the box calls
 * `close` and starts no search.
 */
function HistoryBox({ isShown, close, choose }: HistoryProps) {
  const words = useAppSelector(({ settingsReducer }) => settingsReducer.searchWordList);
  const borderColor = useListingBorderColor();
  const { height } = useWindowDimensions();
  // A window height of 800 gives a top of 100 and at most 680 for the box; 400 gives 80 and 300.
  // In both cases 20 stay free below.
  const top = Math.min(HISTORY_TOP, height / 5);
  return (
    <DismissibleModal
      visible={isShown}
      transparent
      animationType="slide"
      onDismiss={close}
      modalContainerStyle={[styles.history, { marginTop: top, maxHeight: height - top - 20 }]}
      childrenContainerStyle={[styles.historyFrame, { borderColor }]}
    >
      <SearchLastWordsScreen wordlistHistory={words} onClose={choose} />
    </DismissibleModal>
  );
}

/**
 * The measures left out here are the same for each list and are set in `Results`.
 */
type ResultsProps = Omit<Parameters<typeof ResultArticleList>[0], 'initialIndex' | 'maxWidth' | 'margin' | 'radius'> & {
  result: readonly FoundHit[];
  startItem: number;
};

function Results({ result, startItem, ...props }: ResultsProps) {
  const { hits } = useServer();
  const blocksize = useAppSelector(selectBlocksize);
  // `initialIndex` goes back one block and one row from `startItem`: 41 with a blocksize of 20
  // gives 20, while 10 would give -11 and becomes 0. It matters when the list mounts anew, as it
  // does after the history box closes.
  const list = {
    ...props,
    margin: 8,
    radius: 4,
    maxWidth: MOST_WIDTH,
    initialIndex: Math.max(startItem - blocksize - 1, 0),
  };
  switch (hits) {
    case 'pages':
      return <ResultHugoList {...list} result={result} />;
    // This list draws from `articleList` alone, so a hit that isn't in there is counted above but
    // has no row.
    case 'articles':
      return <ResultArticleList {...list} />;
    case 'all':
      return <ResultList {...list} result={result} />;
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  activity: { flexDirection: 'row', justifyContent: 'space-around', padding: 10 },
  count: { height: 20, marginBottom: 8, marginHorizontal: 8, alignItems: 'center' },
  countText: { fontSize: 14, textAlign: 'center' },
  history: { alignSelf: 'flex-start', width: 300, maxWidth: 1000 },
  historyFrame: { borderWidth: 1, borderRadius: 4, flexShrink: 1 },
});
