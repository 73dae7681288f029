import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { HtmlBlock, TableCell } from './htmlBlocks';
import { placeCells } from './placeCells';

type Props = {
  rows: TableCell[][];
  textSize: number;
  /** The room for the table. */
  width: number;
  draw: (blocks: HtmlBlock[], width: number) => ReactNode;
};

/** A column needs as much for words to stand in it, in sizes of the text. */
const LEAST_WIDTH = 5.5;
const GAP = 12;

/** A table as wide as the text; one with too many columns is scrolled to the side. */
export function HtmlTable({ rows, textSize, width: room, draw }: Props) {
  const placed = placeCells(rows);
  const columns = placed[0]?.reduce((sum, place) => sum + place.columns, 0) || 1;
  const width = Math.max(room, columns * LEAST_WIDTH * textSize);
  const column = Math.floor(width / columns);
  const table = (
    <View style={{ width }}>
      {placed.map((row, index) => {
        const line = row.every(({ cell }) => cell?.isHead !== false) ? styles.headLine : styles.line;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
          <View key={index} style={styles.row}>
            {row.map(({ cell, isContinued, goesOn, ...place }, position) => {
              const cellWidth = column * place.columns;
              return (
                // biome-ignore lint/suspicious/noArrayIndexKey: so is a cell
                <View key={position} style={[styles.cell, { width: cellWidth }, !goesOn && line]}>
                  {cell && !isContinued ? draw(cell.blocks, cellWidth - GAP) : null}
                </View>
              );
            })}
          </View>
        );
      })}
    </View>
  );
  if (width <= room) return table;
  // It takes the swipe to the next article, even with nothing to scroll.
  return (
    <ScrollView horizontal nestedScrollEnabled>
      {table}
    </ScrollView>
  );
}

const lineColor = 'rgba(128, 128, 128, 0.45)';
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { paddingVertical: 7, paddingRight: GAP },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: lineColor },
  headLine: { borderBottomWidth: 1.5, borderBottomColor: lineColor },
});
