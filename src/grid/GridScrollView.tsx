import { StyleSheet, View } from 'react-native';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { GridPage } from './GridPage';
import type { GridCellProps } from './gridParts';

/** A page of its own within the cell, which has drawn its border and left its padding free already. */
export function GridScrollView({ config, ...place }: GridCellProps) {
  const { size, measured } = useMeasuredSize();
  const { columns, rows, gridSpacing, cells, maxWidth, visibleContentOffset, aspects } = config;
  const { backgroundColor, borderOpacity, borderLocation, borderGradientColor } = config;
  const page = { columns, rows, gridSpacing, cells, maxWidth, visibleContentOffset, aspects };
  const fades = { backgroundColor, borderOpacity, borderLocation, borderGradientColor };
  return (
    <View {...measured} style={styles.fill}>
      {size ? <GridPage {...place} page={{ ...page, ...fades }} area={size} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
