/*
 * Checks how pages fall into sections and which section a page lies in, with pages written as
 * short names.
 */
import type { PageEntry } from '@/foundation/records/page';
import { findSectionOf, findSections } from './sections';

/** "1A" is page 1 of section A, "2" a page without a section, "3Bi" an inlay page. */
const buildPages = (text: string): PageEntry[] =>
  text.split(' ').map((name) => ({
    id: name,
    page: name.replace(/\D/g, ''),
    section: name.replace(/[\di]/g, ''),
    isInlay: name.endsWith('i'),
  }));

// With inlays hidden, 2Xi belongs to no section, but its number lies within B2-3, hence 1. 20Ai
// lies beyond all numbers and is found by its letter.
test.each([
  ['1A 2A 3A 4B 5B 9B 10C 11C 12C', true, 'A1-3 B4-9 C10-12', '11C', 2],
  ['4B 5C 6C 7B 9C', true, 'B4-4 C5-6 B7-7 C9-9', '9C', 3],
  ['1A 2B 2Xi 3B', true, 'A1-1 B2-2 X2-2 B3-3', '3B', 3],
  ['1A 2B 2Xi 3B', false, 'A1-1 B2-3', '2Xi', 1],
  ['1A 2 3B', true, 'A1-1 B3-3', '2', -1],
  ['1A 1Xi 2Xi 3Xi 2B 3B', true, 'A1-1 X1-3 B2-3', '2B', 2],
  ['1A 2A 20Ai', false, 'A1-2', '20Ai', 0],
])('%s (inlays: %s) are the sections %s, page %s lies in %d', (text, showInlays, expected, page, index) => {
  const pages = buildPages(text);
  const sections = findSections(pages, showInlays);
  expect(sections.map(({ section, pages }) => `${section}${pages[0].page}-${pages.at(-1)?.page}`).join(' ')).toBe(
    expected,
  );
  // The page comes from the same list because the lookup compares objects before numbers.
  expect(
    findSectionOf(
      sections,
      pages.find(({ id }) => id === page),
    ),
  ).toBe(index);
});
