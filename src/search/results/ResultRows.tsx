/*
 * Draws the scrolling list that the result lists share. The caller supplies the hits with a key
 * and a drawing function for them; added here are the centred wrapper with its greatest width, the
 * separators, the footer and the call for the next block. No hits are kept here, so new ones show
 * once the caller passes a longer list.
 */
import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SearchResultConfig } from '@/config/formats/remoteConfig/search';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { searchTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

/** What the search screen hands to each of its lists. */
export type ResultListProps = {
  query: string;
  parentWidth: number;
  maxWidth: number;
  margin: number;
  /** Of the corners of rows and buttons. */
  radius: number;
  /**
   * May be called again while a block is still loading, so the owner has to drop calls that come
   * too early.
   */
  searchNext: () => void;
  /** The hit to begin with. */
  initialIndex: number;
  footer: ReactElement | null;
};

type Props<Hit> = Pick<ResultListProps, 'maxWidth' | 'searchNext' | 'initialIndex' | 'footer'> & {
  hits: readonly Hit[];
  /**
   * Must be unique within the list, as FlashList tells its rows apart by it.
   */
  keyOf: (hit: Hit, index: number) => string;
  drawRow: (hit: Hit) => ReactElement | null;
  separator?: SearchResultConfig['separator'];
};

/** Rows of hits, which ask for more when their end comes near. */
export function ResultRows<Hit>({ hits, keyOf, drawRow, separator, maxWidth, ...list }: Props<Hit>) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // FlashList reuses cells while scrolling. A `key` on the element from `drawRow` makes React
  // build the inner row anew when the cell gets another hit, so no row state carries over.
  const renderItem: ListRenderItem<Hit> = ({ item, index }) => (
    <View style={[styles.row, { maxWidth }]} {...searchTestID(`result_item_${index}`)}>
      {drawRow(item)}
    </View>
  );
  // Wrapped like a row, so that the line keeps to the same greatest width. Without a configured
  // height it is 1 high.
  const drawSeparator = () => (
    <View style={[styles.row, { maxWidth }]}>
      <View
        style={[
          getMarginStyles(separator),
          getPaddingStyles(separator),
          {
            height: separator?.height ?? 1,
            backgroundColor: getConfigBackgroundColor(customColors, separator, scheme, 'red'),
          },
        ]}
      />
    </View>
  );
  // A threshold of 1 asks for more when the end is one visible length of the list away. The first
  // index is capped to the last row, so 20 with 15 hits gives 14, and it counts only when the list
  // mounts. With 'handled', a row takes a tap even while the keyboard is open.
  return (
    <FlashList
      data={hits}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ItemSeparatorComponent={separator ? drawSeparator : undefined}
      ListFooterComponent={list.footer}
      initialScrollIndex={Math.min(list.initialIndex, hits.length - 1)}
      onEndReached={list.searchNext}
      onEndReachedThreshold={1}
      keyboardShouldPersistTaps="handled"
      overScrollMode="never"
    />
  );
}

const styles = StyleSheet.create({ row: { width: '100%', alignSelf: 'center' } });
