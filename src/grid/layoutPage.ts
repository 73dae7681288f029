import type { GridCellConfig, NestedGrid } from '@/config/formats/cells/cell';
import type { GridPageConfig } from '@/config/formats/gridPage';
import { getInnerHeight, getPaddingWidth } from '@/config/look/insets';
import { updateGrid } from '@/config/look/updateGrid';

export type Size = { width: number; height: number };
export type Box = Size & { left: number; top: number };

/** What a page and a cell with a grid of its own have in common. */
export type PageLayout = NestedGrid & Pick<GridPageConfig, 'padding' | 'maxWidth' | 'maxHeight'>;

export type PlacedCell = {
  cell: GridCellConfig;
  box: Box;
  /** Stays with the first, second, … cell of a kind when another layout takes over, and with it what the cell shows. */
  key: string;
};

export type PlacedPage = {
  /** The page in the area that it was given. */
  page: Size;
  /** The cells' common area inside the page's padding; as high as the cells need. */
  content: Size;
  isScrolling: boolean;
  cells: PlacedCell[];
};

/** Rounding alone makes no page scroll. */
const TOLERANCE = 0.5;

const atMost = (length: number, limit: number | undefined) => (limit ? Math.min(length, limit) : length);

/** Places the cells of a page. Without columns, rows or room there are none. */
export function layoutPage(area: Size, layout: PageLayout): PlacedPage {
  const page = { width: atMost(area.width, layout.maxWidth), height: atMost(area.height, layout.maxHeight) };
  const inner = { width: page.width - getPaddingWidth(layout), height: page.height - getInnerHeight(layout) };
  const cells = (layout.cells ?? []).map((cell) => ({ ...place(cell), cell }));
  const grid = updateGrid(page, layout, cells);
  if (!grid) return { page, content: inner, isScrolling: false, cells: [] };

  const { columnWidth, rowHeight } = grid;
  const gaps = { columns: layout.gridSpacing?.columns ?? 0, rows: layout.gridSpacing?.rows ?? 0 };
  const counts = new Map<string, number>();
  const keyOf = ({ contentType, template }: GridCellConfig) => {
    const kind = `${contentType} ${template}`;
    const count = counts.get(kind) ?? 0;
    counts.set(kind, count + 1);
    return `${kind} ${count}`;
  };
  const isScrolling = grid.height > inner.height + TOLERANCE;
  return {
    page,
    content: { width: inner.width, height: isScrolling ? grid.height : inner.height },
    isScrolling,
    cells: cells.map(({ cell, x, y, columns, rows }) => ({
      cell,
      key: keyOf(cell),
      box: {
        left: x * (columnWidth + gaps.columns),
        top: y * (rowHeight + gaps.rows),
        width: columns * columnWidth + gaps.columns * (columns - 1),
        height: rows * rowHeight + gaps.rows * (rows - 1),
      },
    })),
  };
}

const place = ({ x = 0, y = 0, columns = 1, rows = 1 }: GridCellConfig) => ({ x, y, columns, rows });
