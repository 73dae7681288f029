/*
 * Checks how a list of pages becomes positions to swipe through, where a page number is found
 * among them and which positions a preview opens. One helper builds pages from short names and
 * another writes the map back as text, so a whole layout is compared as one line.
 */
import type { PageEntry } from '@/foundation/records/page';
import { findAllowedEntries } from './allowedPages';
import { getPageMap, getPdfPageIndex, type PageMap } from './pageMap';

/** "3" is a page, "3i" an inlay page, "3P" a panorama. */
const buildPages = (text: string): PageEntry[] =>
  text.split(' ').map((name) => ({
    id: name,
    page: Number.parseInt(name, 10),
    isInlay: name.endsWith('i'),
    ...(name.endsWith('P') ? { pageType: 'PL' } : {}),
  }));

const toText = (map: PageMap) =>
  map
    .map(({ left, right, isGroup }) => (isGroup ? `[${left?.id ?? '-'},${right?.id ?? '-'}]` : String(left?.id)))
    .join(' ');

// In `1 2 3P 4 5` page 2 stays alone because its neighbour is a panorama; 4 and 5 pair again.
test.each([
  ['1 2 3 4 5 6 7 8', '[-,1] [2,3] [4,5] [6,7] [8,-]'],
  ['1 2 3 4 5 6 7', '[-,1] [2,3] [4,5] [6,7]'],
  ['1', '[-,1]'],
  ['1 2 3 3i 4 5 6', '[-,1] [2,3] [3i,-] [4,5] [6,-]'],
  ['1 2 2i 3 4', '[-,1] [2,2i] [3,4]'],
  ['1 2 3P 4 5', '[-,1] 2 3P [4,5]'],
])('pages %s lie open as %s', (pages, expected) => {
  expect(toText(getPageMap(buildPages(pages), true))).toBe(expected);
  expect(toText(getPageMap(buildPages(pages), false))).toBe(pages);
});

test.each([
  { pages: '1 2 3 4 5 6 7 8', isDouble: true, pageNo: 5, index: 2 },
  { pages: '1 2 3 3i 4 5 6', isDouble: true, pageNo: 3, index: 1 },
  { pages: '1 2 3 3i 4 5 6', isDouble: true, pageNo: -3, index: 2 },
  { pages: '1 2 3', isDouble: false, pageNo: '3', index: 2 },
  { pages: '1 2 3', isDouble: false, pageNo: 9, index: 0 },
  { pages: '1 2 3', isDouble: false, pageNo: undefined, index: 0 },
])('page $pageNo of $pages stands at $index', ({ pages, isDouble, pageNo, index }) => {
  // -3 passes over the plain page 3 and finds 3i at index 2; 9 and undefined are nowhere and give
  // 0.
  expect(getPdfPageIndex(getPageMap(buildPages(pages), isDouble), pageNo)).toBe(index);
});

test('a preview shows the first pages and the single pages of open sections', () => {
  const pages = buildPages('1 2 3 4 5 6').map((page) => ({ ...page, section: page.page === 5 ? 'Sport' : 'Politik' }));
  const options = { pageCount: 3, sectionList: 'Wetter, Sport' };
  // Page 5 is open by its section, but the spread [4,5] stays closed because page 4 is not.
  expect(findAllowedEntries(getPageMap(pages, true), options)).toEqual([true, true, false, false]);
  expect(findAllowedEntries(getPageMap(pages, false), options)).toEqual([true, true, true, false, true, false]);
});
