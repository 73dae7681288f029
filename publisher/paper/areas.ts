/*
 * Describes the ways to divide a page as nested rows and columns whose innermost parts are
 * articles or ads. Each part comes with a number for its size. Every list also holds the mirror
 * image of each way.
 */
import { type Area, columns, mirror, rows } from './grid';

const a = 'article';
/**
 * Each area is followed directly by its mirror image, so three ways become six entries.
 */
const both = (...areas: Area[]): Area[] => areas.flatMap((area) => [area, mirror(area)]);

/** Ways to divide a page, named after the number of its articles or its use. */
export const three: Area[] = both(
  rows([1, a], [1, columns([2, a], [2, a])]),
  rows([9, columns([2, a], [2, a])], [10, a]),
  columns([2, rows([10, a], [9, a])], [2, rows([13, a], [6, 'ad'])]),
);

/**
 * Ads do not count towards the name: the third way has four articles and an ad.
 */
export const four: Area[] = both(
  rows([11, columns([3, a], [1, a])], [9, columns([2, a], [2, a])]),
  rows([9, columns([2, a], [2, a])], [10, columns([1, a], [3, a])]),
  columns([2, rows([11, a], [9, a])], [2, rows([8, a], [9, a], [3, 'ad'])]),
);

export const two: Area[] = both(
  rows([11, a], [9, columns([2, a], [2, 'ad'])]),
  rows([7, 'ad'], [13, columns([2, a], [2, a])]),
);

export const puzzles: Area[] = both(columns([2, rows([1, a], [1, a])], [2, rows([5, a], [5, 'ad'])]));

/**
 * Seven ads and no article.
 */
export const market: Area[] = both(
  rows(
    [6, columns([2, 'ad'], [2, 'ad'])],
    [8, columns([1, 'ad'], [3, 'ad'])],
    [6, columns([2, 'ad'], [1, 'ad'], [1, 'ad'])],
  ),
);

/**
 * Three or four articles and no ads.
 */
export const covers: Area[] = both(
  rows([12, a], [8, columns([2, a], [1, a], [1, a])]),
  columns([3, rows([13, a], [7, a])], [1, rows([1, a], [1, a])]),
  rows([7, columns([2, a], [2, a])], [12, a]),
  rows([12, columns([3, a], [1, a])], [8, columns([2, a], [2, a])]),
  columns([2, a], [2, rows([1, a], [1, a])]),
);
