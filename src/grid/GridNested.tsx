/*
 * Lays out a second grid inside a cell and draws its cells with GridCell, the same way a page
 * does. Templates are passed on, and the aspects of the nested grid are added behind the inherited
 * ones for the cells within.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { GridCell } from './GridCell';
import { type GridCellProps, TemplatesContext } from './gridParts';
import { layoutPage } from './layoutPage';

/** Cells on a grid of their own within the cell. */
export function GridNested({ config, ...place }: GridCellProps) {
  const { templates, aspects } = useContext(TemplatesContext);
  const { size, measured } = useMeasuredSize();
  const { columns, rows, gridSpacing, cells, aspects: ownAspects = [] } = config.config ?? {};
  // The first draw has no size and no cells, but the view must be there to be measured.
  const placed = size ? layoutPage(size, { columns, rows, gridSpacing, cells }).cells : [];
  return (
    <TemplatesContext value={{ templates, aspects: [...aspects, ...ownAspects] }}>
      <View {...measured} style={styles.fill}>
        {placed.map(({ key, cell, box }) => (
          <GridCell key={key} cell={cell} box={box} {...place} />
        ))}
      </View>
    </TemplatesContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
