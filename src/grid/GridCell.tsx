/*
 * Brings a cell's config into its final form and draws it at the box that the page has worked out.
 * The cell is expanded with the templates and aspects from the context, and either the result goes
 * on to GridComponent or the problem is shown in the same box. Since the component is memoised, it
 * is drawn anew when a prop or the context changes, so callers should hand on the same cell and
 * box objects.
 */
import { memo, useContext, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GridCellConfig } from '@/config/formats/cells/cell';
import { getPaddingStyles } from '@/config/look/insets';
import { addBackgroundGradient, addBackgroundImage } from '@/ui/look/backgrounds';
import { checkCell } from './checkCell';
import { GridError } from './components/GridError';
import { useBoxLook } from './components/useBoxLook';
import { expandCell } from './expandCell';
import { GridComponent } from './GridComponent';
import { type GridCellProps, TemplatesContext } from './gridParts';
import type { Box } from './layoutPage';

type Props = Omit<GridCellProps, 'config'> & { cell: GridCellConfig; box: Box };

/** One cell in its place on the page. */
export const GridCell = memo(function GridCell({ cell, box, ...place }: Props) {
  const { templates, aspects } = useContext(TemplatesContext);
  // Kept by hand: the compiler keeps nothing that a later hook depends on.
  const { config, problem } = useMemo(() => expandCell(cell, templates, aspects), [cell, templates, aspects]);
  // The config is undefined when expanding failed, but the hook must run all the same.
  const look = useBoxLook(config);

  useEffect(() => {
    // The check is told where the cell stands: without x and with y 2 on the grid "home" that is
    // "home/0/2".
    if (config) checkCell(cell, config, `${place.gridname}/${config.x ?? 0}/${config.y ?? 0}`);
  }, [cell, config, place.gridname]);

  const content = config ? <GridComponent {...place} config={config} /> : <GridError message={problem} />;
  // The padding sits on an inner view, so the gradient and the image around it reach the edges of
  // the box while the content is moved in.
  const padded = <View style={[styles.fill, getPaddingStyles(config)]}>{content}</View>;
  return (
    <View style={[styles.cell, box, look]}>{addBackgroundImage(addBackgroundGradient(padded, config), config)}</View>
  );
});

const styles = StyleSheet.create({ cell: { position: 'absolute' }, fill: { flex: 1 } });
