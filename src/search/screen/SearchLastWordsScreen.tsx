/*
 * Shows recent search words as a scrolling list of rows under an icon and a title. It keeps no
 * state of its own: the words arrive as a prop, and a press hands the row's word to `onClose`, so
 * the caller decides what happens with it. Text, line and background colours come from the listing
 * hooks, while the border and icon greys are picked here by colour scheme.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { searchTestID } from '@/ui/kit/testIds';
import { useListingBorderColor, useListingLightLabelColor, useListingMainBgndColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';

type Props = {
  /** Newest first. */
  wordlistHistory?: readonly string[];
  /**
   * Receives the word exactly as it stands in the history; the capital letters on screen come from
   * the `capitalize` text style alone.
   */
  onClose: (word: string) => void;
};

/**
 * Zero has a text of its own, 1 takes the singular title and 2 or more the plural one.
 */
function findTitle(count: number): string {
  if (count === 0) return locale('search.no_result_found');
  return locale(count === 1 ? 'search.history_title_one' : 'search.history_title_many');
}

/** The words that were searched for last, to search for them again. */
export function SearchLastWordsScreen({ wordlistHistory, onClose }: Props) {
  const isDark = useAppColorScheme() === 'dark';
  const backgroundColor = useListingMainBgndColor();
  const color = useListingLightLabelColor();
  const lineColor = useListingBorderColor();
  // Without a history the title is left out, whereas an empty array still gets the text for zero.
  // The words serve as React keys, so they have to differ from one another; the test ids count
  // positions from 0 instead.
  return (
    <View style={[styles.box, { backgroundColor, borderColor: isDark ? '#A0A0A0' : 'gray' }]}>
      <View style={styles.icon}>
        <IconViewConfig name="history" size={24} color={isDark ? '#c0c0c0' : '#7f7f7f'} />
      </View>
      {wordlistHistory ? (
        <Text allowFontScaling={false} accessibilityRole="header" style={[styles.title, { color }]}>
          {findTitle(wordlistHistory.length)}
        </Text>
      ) : null}
      <ScrollView bounces={false} overScrollMode="never" style={styles.words}>
        {wordlistHistory?.map((word, index) => (
          <PressArea key={word} style={styles.row} onPress={() => onClose(word)} {...searchTestID(`word_${index}`)}>
            <View style={[styles.line, { borderColor: lineColor }]}>
              <Text allowFontScaling={false} numberOfLines={1} style={[styles.word, { color }]}>
                {word}
              </Text>
            </View>
          </PressArea>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow: 0` with `flexShrink: 1` keeps the list as high as its rows until space runs short,
 * and then it shrinks and scrolls.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 5, minWidth: 200, padding: 10, flexShrink: 1 },
  icon: { alignItems: 'center', paddingVertical: 5 },
  title: { textAlign: 'center', fontSize: 18, fontWeight: 'normal', marginBottom: 20 },
  words: { flexGrow: 0, flexShrink: 1 },
  row: { paddingBottom: 5 },
  line: { marginHorizontal: 20, paddingBottom: 3, borderBottomWidth: 0.5 },
  word: { textAlign: 'center', fontSize: 16, marginVertical: 4, textTransform: 'capitalize' },
});
