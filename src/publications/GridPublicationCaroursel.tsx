/*
 * Draws coloured boxes in a row that scrolls sideways page by page, all sized in proportion to the
 * measured cell; until it is measured, the sizes are zero.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';

const samples = [{ name: 'Morgenausgabe', color: 'red' }];

/** Holds the place of a row of covers. */
export function GridPublicationCaroursel() {
  const { size = { width: 0, height: 0 }, measured } = useMeasuredSize();
  // In a cell of 400 by 800 a box is 240 by 640, with margins of 20 at the sides and 40 above and
  // below. With the row's padding of 60 on either side, 60 + 20 + 240 + 20 + 60 = 400, so a single
  // box fills the width exactly.
  const box = {
    width: 0.6 * size.width,
    height: 0.8 * size.height,
    marginHorizontal: 0.05 * size.width,
    marginVertical: 0.1 * size.width,
  };
  return (
    <View {...measured} style={styles.cell}>
      <ScrollView horizontal pagingEnabled overScrollMode="never">
        <View style={[styles.row, { paddingHorizontal: 0.15 * size.width }]}>
          {samples.map(({ name, color }) => (
            <View key={name} style={[box, { backgroundColor: color }]} />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ cell: { flex: 1 }, row: { flexDirection: 'row' } });
