/*
 * Turns the configured places of a pool into frames in points, measured from the top left of the
 * scroll content. The grid gives the size of a column and a row, each place is multiplied out from
 * it, and section titles then add a shift by index.
 */
import type { ArticleListConfig, ArticleListSection, PoolPlace } from '@/config/formats/cells/articleList';
import type { GridCellConfig } from '@/config/formats/cells/cell';
import { updateGrid } from '@/config/look/updateGrid';
import { getSectionHeight } from '../list/listLayout';

type Size = { width: number; height: number };
type Frame = { left: number; top: number; width: number; height: number };

export type PlacedTeaser = {
  place: PoolPlace;
  frame: Frame;
  /** Where its row begins, without the titles above. */
  rowTop: number;
  title?: { section: ArticleListSection; frame: Frame };
};

/**
 * Lays the pool's places on a grid with as many columns and rows to a screen as the cell spans. Each title pushes down
 * its own place and all that follow. Nothing when there is no room.
 */
export function layoutPool(view: Size, cell: GridCellConfig, config: ArticleListConfig) {
  const { cells = [], sections = [], gridSpacing } = config;
  const grid = updateGrid(view, cell, cells, gridSpacing);
  if (!grid || grid.height <= 0) return undefined;
  const { columnWidth, rowHeight } = grid;
  const columnSpace = gridSpacing?.columns || 0;
  const rowSpace = gridSpacing?.rows || 0;
  // With `||` a configured 0 counts as not set, so the section space is then the row gap.
  const sectionSpace = config.sectionSpace || rowSpace;

  const teasers = cells.map((place, index): PlacedTeaser => {
    const { x = 0, y = 0, columns = 0, rows = 0, layout = config.layout } = place;
    // The order in `cells` decides, not the row: a place listed before the section's index stays
    // where it is, even if it shares a row with one that is pushed down.
    const above = sections.filter((section) => (section.index ?? 0) <= index);
    // With a title of 40, a section space of 20 and a row gap of 10, the first place moves by 50
    // and later ones by 60.
    const shift = above.reduce(
      (sum, section) => sum + getSectionHeight(section) + (index > 0 ? sectionSpace : rowSpace),
      0,
    );
    const rowTop = y * (rowHeight + rowSpace);
    const { width: shadowWidth = 0, height: shadowHeight = 0 } = layout?.contentBox?.shadow?.offset ?? {};
    // A place over several columns or rows also covers the gaps between them, one fewer than it
    // spans. The shadow is taken off the size and not off the position.
    const frame = {
      left: x * (columnWidth + columnSpace),
      top: rowTop + shift,
      width: columns * columnWidth + columnSpace * (columns - 1) - shadowWidth,
      height: rows * rowHeight + rowSpace * (rows - 1) - shadowHeight,
    };
    const section = sections.find((entry) => entry.index === index);
    if (!section) return { place, frame, rowTop };
    const height = getSectionHeight(section);
    // Reckoned back from the shifted place, so that one row gap remains between title and teaser.
    // With a shift of 120, a height of 40 and a gap of 10 the title covers 70 to 110 below
    // `rowTop`, and the teaser begins at 120.
    const top = index > 0 ? frame.top - height - rowSpace : rowTop;
    return { place, frame, rowTop, title: { section, frame: { left: frame.left, top, width: view.width, height } } };
  });
  const titles = sections.reduce((sum, section) => sum + getSectionHeight(section) + sectionSpace, 0);
  return { teasers, height: grid.height + titles };
}
