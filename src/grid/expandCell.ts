import type { GridCellConfig } from '@/config/formats/cells/cell';
import type { GridTemplate } from '@/config/templates';
import { expandSafely } from './expandSafely';

/**
 * The cell with its templates merged in, or what is wrong with them. Cells inside the cell stay as they are: each is
 * expanded where it is drawn, so that a fault spoils that one alone.
 */
export function expandCell(cell: GridCellConfig, templates: GridTemplate[] | undefined, aspects: string[]) {
  const { cells, config, ...outer } = cell;
  const { cells: gridCells, ...grid } = config ?? {};
  const expanded = expandSafely<GridCellConfig>(config ? { ...outer, config: grid } : outer, templates, aspects);
  if (expanded.config && cells) expanded.config.cells = cells;
  if (expanded.config && gridCells) expanded.config.config = { ...expanded.config.config, cells: gridCells };
  return expanded;
}
