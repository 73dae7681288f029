import type { Cell } from './frame';
import { leadTeaser, rowTeaser } from './teasers';

const url = '%ORIGIN%/online/artikel/%EDITION%.xml?anzahl=%COUNT%';

/** The stories of the day under the front page: one large, the others in rows. All whole numbers. */
export function newsPool(x: number, y: number, columns: number, lead: number, row: number, count: number): Cell {
  const rows = lead + row * count;
  return {
    ...{ x, y, columns, rows },
    contentType: 'articleList',
    articleListConfig: {
      url,
      count: count + 1,
      direction: 'pool',
      space: 0,
      layout: { contentBox: rowTeaser },
      cells: [
        { x: 0, y: 0, columns, rows: lead, layout: { contentBox: leadTeaser } },
        ...Array.from({ length: count }, (_, index) => ({ x: 0, y: lead + index * row, columns, rows: row })),
      ],
    },
  };
}

/** The same in a column of any size: a grid of its own gives it the whole numbers. */
export const newsColumn = (place: Pick<Cell, 'x' | 'y' | 'columns' | 'rows'>, lead: number, row: number): Cell => {
  const pool = newsPool(0, 0, 1, lead, row, 2);
  return { ...place, contentType: 'grid', config: { columns: 1, rows: pool.rows, cells: [pool] } };
};

/** Side by side, for screens that are too low for a column. */
export const newsRow = (x: number, y: number, columns: number, rows: number): Cell => ({
  ...{ x, y, columns, rows },
  contentType: 'articleList',
  articleListConfig: {
    url,
    count: 8,
    direction: 'horizontal',
    horizontalWidthMultiplier: 1.7,
    space: 12,
    layout: { contentBox: { ...leadTeaser, title: { ...leadTeaser.title, fontSize: 19, lineHeight: 22 } } },
  },
});
