/*
 * Checks the pure functions behind the article reader's list, from sorting a page's boxes to
 * choosing the neighbours that are drawn ahead. Inputs are small literals without mocks, and
 * results are reduced to uuids, ids or positions where only order or selection matters.
 */
import type { PageBox } from '@/foundation/records/page';
import {
  findNeighbour,
  findPreviewPages,
  getArticleList,
  growNeighborCount,
  isNear,
  removeDuplicateConsecutiveArticles,
  sortBoxes,
} from './articleList';

/**
 * Equal default widths make right edges differ just as left ones do: 500 and 520 give 800 and 820,
 * so neither side alone brings two boxes into one column.
 */
const box = (uuid: string, x: number | string, y: number | string, width = 300, height = 100): PageBox => ({
  uuid,
  x,
  y,
  width,
  height,
});

describe('the reading order of a page', () => {
  // The tolerance is exclusive: at 20, lefts of 500 and 510 share a column and sort by top, while
  // 500 and 520 don't. Without a tolerance it is 0, which no distance is below. 250.6 and '250'
  // both become 250, a tie that the stable sort leaves as given.
  test.each<[string | undefined, number | undefined, PageBox[], string]>([
    ['horizontal', undefined, [box('low', 0, 400), box('high', 500, 100)], 'high low'],
    ['horizontal', undefined, [box('right', 500, 100), box('left', 0, 100)], 'left right'],
    ['horizontal', undefined, [box('long', 0, 0, 300, 200), box('short', 0, 0, 300, 100)], 'short long'],
    ['vertical', undefined, [box('right', 500, 100), box('left', 100, 900)], 'left right'],
    ['logic', 20, [box('lower', 510, 700), box('upper', 500, 600)], 'upper lower'],
    ['logic', 20, [box('upper', 520, 600), box('lower', 500, 700)], 'lower upper'],
    ['logic', 20, [box('right', 500, 100), box('left', 100, 900)], 'left right'],
    ['logic', undefined, [box('upper', 510, 100), box('lower', 500, 900)], 'lower upper'],
    ['vertical', undefined, [box('first', 250.6, 0), box('second', '250', 0)], 'first second'],
    [undefined, undefined, [box('low', 0, 400), box('high', 0, 100)], 'low high'],
  ])('%s with tolerance %s', (readingDirection, horizontalToleranz, boxes, expected) => {
    const sorted = sortBoxes(boxes, { readingDirection, horizontalToleranz });
    expect(sorted.map(({ uuid }) => uuid).join(' ')).toBe(expected);
  });
});

test('the articles of a page have its section and the titles that are known', () => {
  const page = {
    id: 7,
    page: '3',
    section: 'Sport',
    boxlist: [{ uuid: '' }, { type: 'GR' }, { uuid: 'a', title: '' }],
  };
  // Keyed by the page's id. This title wins over the box's empty one because it is spread later.
  const pageStateList = { 7: { titles: [{ uuid: 'a', title: 'Tor!' }] } };
  const issue = { name: 'stadt', publicationDay: '2027-01-15' };
  const order = { readingDirection: undefined, horizontalToleranz: undefined };
  expect(getArticleList(page, { ...order, pageStateList, channel: 'Online', issue })).toEqual([
    {
      uuid: 'a',
      title: 'Tor!',
      page: '3',
      section: 'Sport',
      channel: 'Online',
      pubday: '2027-01-15',
      edition: 'stadt',
    },
  ]);
});

test('only neighbouring boxes of an article count as one', () => {
  const list = ['a', 'a', 'b', 'a', 'a'].map((uuid) => ({ uuid }));
  expect(removeDuplicateConsecutiveArticles(list).map(({ uuid }) => uuid)).toEqual(['a', 'b', 'a']);
});

test('a preview has the first pages and some sections', () => {
  const pages = [1, 2, 3, 4, 5].map((page) => ({ id: page, page, section: page === 5 ? 'Wetter' : 'Welt' }));
  const preview = (sectionList: string) => findPreviewPages(pages, { pageCount: 2, sectionList }).map(({ id }) => id);
  expect(preview('Sport,Wetter')).toEqual([1, 2, 5]);
  // Names are split at commas but not trimmed, so the trailing space matches no section.
  expect(preview('Wetter ')).toEqual([1, 2]);
});

test.each([
  [5, 2, 1, false, 3],
  [5, 4, 1, false, undefined],
  [5, 4, 1, true, 0],
  [5, 0, -1, true, 4],
  [5, 0, -1, false, undefined],
] as const)('of %i articles, %i and a turn by %i (round: %s) lead to %s', (length, index, step, isRound, expected) => {
  expect(findNeighbour(length, index, step, isRound)).toBe(expected);
});

test('more and more neighbours are drawn ahead', () => {
  // Feeds each result back in, starting at 0, which counts as 2 before doubling. From 10 on the
  // count stays, hence 16 twice under a limit of 20.
  const grow = (most?: number) =>
    [1, 2, 3, 4].reduce((counts: number[]) => [...counts, growNeighborCount(counts.at(-1) ?? 0, most)], []);
  expect([grow(), grow(20), grow(1), grow(0)]).toEqual([
    [4, 4, 4, 4],
    [4, 8, 16, 16],
    [1, 1, 1, 1],
    [0, 0, 0, 0],
  ]);
  const near = (count: number) => [0, 1, 2, 3, 4].filter((position) => isNear(position, 2, count));
  expect([near(0), near(1), near(2)]).toEqual([[2], [2, 3], [0, 1, 2, 3, 4]]);
});
