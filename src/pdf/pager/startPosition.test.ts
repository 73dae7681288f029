/*
 * Checks the arithmetic of positions: where the reader opens, where a page is found again in
 * another map, which positions are neighbours and where a swipe has ended. The maps are built by
 * the real `getPageMap` from small page lists, so the expected indexes depend on how it pairs
 * pages, with page 1 alone and then 2 and 3, 4 and 5.
 */
import type { PageEntry } from '@/foundation/records/page';
import { getPageMap } from '../pages/pageMap';
import { settledIndex } from './settledIndex';
import { chooseStartIndex, findSamePlace, getNeighborCount, isNeighbour } from './startPosition';

const pages: PageEntry[] = Array.from({ length: 12 }, (_, index) => ({ id: `p${index + 1}`, page: index + 1 }));
/**
 * The inlay has the number of the page before it and takes position 3 in the single layout, so
 * page 4 moves on to position 4.
 */
const withInlay: PageEntry[] = [...pages.slice(0, 3), { id: 'ad', page: 3, isInlay: true }, ...pages.slice(3)];
const portrait = getPageMap(pages, false);
const landscape = getPageMap(pages, true);
/**
 * Both books have pages 1 and 2; just the ids tell them apart.
 */
const twoBooks = getPageMap(
  ['1', '2', 'B1', 'B2'].map((id) => ({ id, page: id.replace('B', '') })),
  false,
);

// Each row gives map, start and expected index. Page 1 gives way because its index 0 is falsy, and
// the stored page 7 at index 6 is taken instead.
test.each([
  ['the stored page', portrait, { pageno: 7, startPage: 0 }, 6],
  ['the page asked for', landscape, { pageno: undefined, startPage: 5 }, 2],
  ['the page asked for before the stored one', portrait, { pageno: 7, startPage: 5 }, 4],
  ['the first page gives way', portrait, { pageno: 7, startPage: 1 }, 6],
  ['an unknown page gives way', portrait, { pageno: 7, startPage: 99 }, 6],
  ['an inlay page', getPageMap(withInlay, false), { pageno: 7, startPage: -3 }, 3],
  ['a stored inlay page', getPageMap(withInlay, true), { pageno: -3, startPage: 0 }, 2],
  ['the stored page, whose number comes twice', twoBooks, { pageno: 2, askedPage: { id: 'B2' }, startPage: 0 }, 3],
  ['the page asked for, whose number comes twice', twoBooks, { pageno: 1, startPage: 2, startPageId: 'B2' }, 3],
  ['nothing', portrait, { pageno: undefined, startPage: 0 }, 0],
])('opens on %s', (_name, map, start, index) => {
  expect(chooseStartIndex(map, start)).toBe(index);
});

test('keeps the page when the device is turned', () => {
  const turned = findSamePlace(landscape, portrait[8]);
  expect(landscape[turned]).toMatchObject({ left: { page: 8 }, right: { page: 9 } });
  // Turning there and back goes from page 9 to page 8, because the left page stands for the pair.
  expect(portrait[findSamePlace(portrait, landscape[turned])]?.left?.page).toBe(8);
});

test('keeps the page of a magazine when the device is turned and when the pages come anew', () => {
  // Numbers 2 to 4 also exist in the edition itself, so a match by number has to compare edition
  // and inlay mark too.
  const magazine = ['m1', 'm2', 'm3'].map((id, index) => ({ id, page: index + 2, isInlay: true, edition: 'magazine' }));
  const bound: PageEntry[] = [...withInlay.slice(0, 4), ...magazine, ...withInlay.slice(4)];
  const maps = [false, true].map((isDouble) => getPageMap(bound, isDouble));
  for (const page of magazine) {
    for (const from of maps) {
      const entry = from.find(({ left }) => left?.id === page.id);
      for (const to of maps) expect(to[findSamePlace(to, entry)]?.left?.id).toBe(page.id);
      // A corrected page has another id.
      const corrected = getPageMap(
        bound.map((one) => (one.id === page.id ? { ...one, id: 'new' } : one)),
        false,
      );
      expect(corrected[findSamePlace(corrected, entry)]?.left?.id).toBe('new');
      // Without the magazine, its page leads to the edition's own page of that number: m2 to page
      // 3.
      expect(portrait[findSamePlace(portrait, entry)]?.left?.page).toBe(page.page);
    }
  }
});

// Counts above 2 are cut to 2. Position 11 is next to position 0, as min(11, 12 - 11) = 1.
test.each([
  [undefined, 12, [0, 1, 11]],
  [0, 12, [0]],
  [3, 12, [0, 1, 2, 10, 11]],
  ['all', 12, [0, 1, 2, 10, 11]],
  [1, 2, [0, 1]],
] as const)('%s neighbours of the first of %d positions', (configured, length, expected) => {
  const count = getNeighborCount(configured);
  const all = Array.from({ length }, (_, index) => index);
  expect(all.filter((index) => isNeighbour(index, 0, count, length))).toEqual(expected);
});

// 700 is 1.75 pages, 0.25 short of the second stop and so not there yet; 730 is 1.825 and within
// the limit of 0.2.
test.each([
  [810, 2],
  [700, undefined],
  [730, 2],
  [0, 0],
])('a swipe that ends at %d of 400 wide pages reaches %s', (offset, index) => {
  expect(settledIndex(offset, 400)).toBe(index);
});
