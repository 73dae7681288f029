import type { GridCellConfig } from '@/config/formats/cell';
import { expandCellConfig, type GridTemplate } from '@/config/templates';

type Expanded = { config: GridCellConfig; problem?: undefined } | { config?: undefined; problem: string };

/**
 * The cell with its templates merged in, or what is wrong with them. Cells inside the cell stay as they are: each is
 * expanded where it is drawn, so that a fault spoils that one alone.
 */
export function expandCell(cell: GridCellConfig, templates: GridTemplate[] | undefined, aspects: string[]): Expanded {
  const { cells, config, ...outer } = cell;
  const { cells: gridCells, ...grid } = config ?? {};
  try {
    const expanded = expandCellConfig<GridCellConfig>(config ? { ...outer, config: grid } : outer, templates, aspects);
    if (cells) expanded.cells = cells;
    if (gridCells) expanded.config = { ...expanded.config, cells: gridCells };
    return { config: expanded };
  } catch (error) {
    return { problem: error instanceof Error ? error.message : String(error) };
  }
}
