import type { Box } from './types';

/** A page is divided like a window: rows and columns with their shares, down to single panes. */
export type Area = 'article' | 'ad' | { rows: [number, Area][] } | { columns: [number, Area][] };

export const rows = (...parts: [number, Area][]): Area => ({ rows: parts });
export const columns = (...parts: [number, Area][]): Area => ({ columns: parts });

export type Pane = { kind: 'article' | 'ad'; box: Box };

export const columnGap = 14;
const rowGap = 20;

export function divide(area: Area, box: Box): Pane[] {
  if (typeof area === 'string') return [{ kind: area, box }];
  const vertical = 'rows' in area;
  const parts = vertical ? area.rows : area.columns;
  const gap = vertical ? rowGap : columnGap;
  const total = parts.reduce((sum, [share]) => sum + share, 0);
  // Each share brings its own gap, so that two columns below three columns stay on the same lines.
  const unit = ((vertical ? box.height : box.width) + gap) / total;
  let offset = 0;
  return parts.flatMap(([share, part]) => {
    const length = share * unit - gap;
    const start = offset;
    offset += share * unit;
    return divide(
      part,
      vertical ? { ...box, y: box.y + start, height: length } : { ...box, x: box.x + start, width: length },
    );
  });
}

/** The same page seen in a mirror. */
export function mirror(area: Area): Area {
  if (typeof area === 'string') return area;
  if ('rows' in area) return { rows: area.rows.map(([share, part]) => [share, mirror(part)]) };
  return { columns: area.columns.map(([share, part]): [number, Area] => [share, mirror(part)]).reverse() };
}
