import { ScrollView, StyleSheet, View } from 'react-native';
import { HtmlBlocks, type HtmlDrawing } from './ArticleHtml';
import type { HtmlBlock } from './htmlBlocks';

type Props = { rows: Extract<HtmlBlock, { kind: 'table' }>['rows']; drawing: HtmlDrawing };

/** A column needs as much for words to stand in it. */
const LEAST_WIDTH = 96;

/** A table as wide as the text; one with too many columns is scrolled to the side. */
export function HtmlTable({ rows, drawing }: Props) {
  const columns = Math.max(...rows.map((row) => row.length), 1);
  const width = Math.max(drawing.width, columns * LEAST_WIDTH);
  const column = Math.floor(width / columns);
  return (
    <ScrollView horizontal scrollEnabled={width > drawing.width} showsHorizontalScrollIndicator={width > drawing.width}>
      <View style={{ width }}>
        {rows.map((row, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
          <View key={index} style={[styles.row, row.every(({ isHead }) => isHead) && styles.head]}>
            {row.map(({ blocks }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: so is a cell
              <View key={place} style={[styles.cell, { width: column }]}>
                <HtmlBlocks blocks={blocks} drawing={{ ...drawing, width: column - 12 }} />
              </View>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const line = 'rgba(128, 128, 128, 0.45)';
const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: line },
  head: { borderBottomWidth: 1.5 },
  cell: { paddingVertical: 7, paddingRight: 12 },
});
