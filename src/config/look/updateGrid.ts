/*
 * Computes the cell size of a grid page and the height of its content from the frame, the page's
 * settings and its cells. Paddings come off the frame first, then the gaps between cells, and the
 * remainder is shared out evenly. The lowest occupied row then gives the content height, which
 * decides whether the page scrolls.
 */
import { member } from './element';
import { getInnerHeight, getPaddingWidth } from './insets';

export type GridGeometry = {
  /** The content is taller than the frame, so the page scrolls. */
  enabled: boolean;
  height: number;
  viewHeight: number;
  viewWidth: number;
  rowHeight: number;
  columnWidth: number;
};

type Spacing = { columns?: number; rows?: number };

/**
 * Missing or unreadable values, such as '12px', count as 0.
 */
const numberAt = (element: unknown, key: string) => Number(member(element, key)) || 0;

/** Measures a grid page in its frame; nothing when there is no room or no grid. */
export function updateGrid(
  frame: { width: number; height: number },
  page: unknown,
  cells?: readonly unknown[] | null,
  spacing?: Spacing | null,
): GridGeometry | undefined {
  const columns = numberAt(page, 'columns');
  const rows = numberAt(page, 'rows');
  const gridSpacing = member(page, 'gridSpacing');
  // A given spacing of 0 doesn't override the page; its own gridSpacing is used then.
  const columnSpacing = spacing?.columns || numberAt(gridSpacing, 'columns');
  const rowSpacing = spacing?.rows || numberAt(gridSpacing, 'rows');
  const maxWidth = numberAt(page, 'maxWidth') || Number.POSITIVE_INFINITY;
  const width = Math.min(frame.width - getPaddingWidth(page), maxWidth);
  const height = frame.height - getInnerHeight(page);
  // Written as a negation so that NaN is turned away as well. The check on columns and rows keeps
  // the divisions below from dividing by 0.
  if (!(width > 0 && height > 0) || !columns || !rows) return undefined;

  // Four columns have three gaps: a width of 310 with a spacing of 10 leaves 280, so 70 for each.
  const columnWidth = (width - columnSpacing * (columns - 1)) / columns;
  const rowHeight = (height - rowSpacing * (rows - 1)) / rows;
  const geometry = { viewHeight: frame.height, viewWidth: frame.width, rowHeight, columnWidth };
  // An empty list that was passed in stays empty; only null or undefined leads to the page's own
  // cells.
  const shown = cells ?? member(page, 'cells');
  if (!Array.isArray(shown) || shown.length === 0) return { enabled: true, height: 0, ...geometry };

  // A cell at y 1 that spans 2 rows ends at row 3. With rows of 100 and a spacing of 10 the
  // content is then 300 + 20 = 320 high.
  const lastRow = shown.reduce<number>((last, cell) => Math.max(last, numberAt(cell, 'y') + numberAt(cell, 'rows')), 0);
  const contentHeight = lastRow * rowHeight + (lastRow - 1) * rowSpacing;
  return { enabled: height < contentHeight, height: contentHeight, ...geometry };
}
