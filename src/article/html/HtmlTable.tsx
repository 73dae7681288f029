import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { HtmlBlock } from './htmlBlocks';

type Props = {
  rows: Extract<HtmlBlock, { kind: 'table' }>['rows'];
  textSize: number;
  /** The room for the table. */
  width: number;
  draw: (blocks: HtmlBlock[], width: number) => ReactNode;
};

/** A column needs as much for words to stand in it, in sizes of the text. */
const LEAST_WIDTH = 5.5;

/** A table as wide as the text; one with too many columns is scrolled to the side. */
export function HtmlTable({ rows, textSize, width: room, draw }: Props) {
  const columns = Math.max(...rows.map((row) => row.length), 1);
  const width = Math.max(room, columns * LEAST_WIDTH * textSize);
  const column = Math.floor(width / columns);
  const table = (
    <View style={{ width }}>
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
        <View key={index} style={[styles.row, row.every(({ isHead }) => isHead) && styles.head]}>
          {row.map(({ blocks }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: so is a cell
            <View key={place} style={[styles.cell, { width: column }]}>
              {draw(blocks, column - 12)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
  // A scroll view would take the swipe to the next article, even with nothing to scroll.
  return width > room ? <ScrollView horizontal>{table}</ScrollView> : table;
}

const line = 'rgba(128, 128, 128, 0.45)';
const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: line },
  head: { borderBottomWidth: 1.5 },
  cell: { paddingVertical: 7, paddingRight: 12 },
});
