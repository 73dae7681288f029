/*
 * Runs `choosePages` on small made-up documents and reader lists. `choose` reduces each result to
 * the names shown and to whether a fresh list came back for storing, so the table can compare
 * plain values. It covers a missing, a fitting and an outdated list, besides empty and repeated
 * names; the last test feeds a fresh list back in.
 */
import type { GridPageConfig } from '@/config/formats/gridPage';
import type { SectionEntry } from '@/store/slices/settingsReducer';
import { choosePages } from './choosePages';

const pages = (...names: string[]) => names.map((name) => ({ name })) as GridPageConfig[];
const entry = (name: string, key: number, visible = true): SectionEntry => ({ name, key, visible });
const choose = (all: GridPageConfig[], list?: SectionEntry[]) => {
  const { pages: shown, freshList } = choosePages(all, list);
  return { shown: shown.map(({ name }) => name), isStored: freshList !== undefined };
};

// The key decides the order, not the place in the list: with keys 2, 1 and 0 for A, B and C, and B
// hidden, C comes before A.
it.each<[string, GridPageConfig[], SectionEntry[] | undefined, { shown: string[]; isStored: boolean }]>([
  ['starts with the order of the document', pages('A', 'B'), undefined, { shown: ['A', 'B'], isStored: true }],
  [
    'keeps the order and choice of the reader',
    pages('A', 'B', 'C'),
    [entry('A', 2), entry('B', 1, false), entry('C', 0)],
    { shown: ['C', 'A'], isStored: false },
  ],
  [
    'starts anew with another page',
    pages('A', 'C'),
    [entry('A', 1), entry('B', 0)],
    { shown: ['A', 'C'], isStored: true },
  ],
  [
    'leaves a page without a name out',
    pages('A', '', 'B'),
    [entry('A', 1), entry('B', 0)],
    { shown: ['B', 'A'], isStored: false },
  ],
  ['takes the first of two pages with one name', pages('A', 'A'), [entry('A', 0)], { shown: ['A'], isStored: false }],
  ['shows none when all are hidden', pages('A'), [entry('A', 0, false)], { shown: [], isStored: false }],
])('%s', (_name, all, list, expected) => {
  expect(choose(all, list)).toEqual(expected);
});

// The empty and the repeated name are left out of the fresh list too, so its two entries match the
// two names counted on the second call.
it('is content with the list that it gave', () => {
  const all = pages('A', '', 'B', 'A');
  expect(choose(all, choosePages(all, undefined).freshList)).toEqual({ shown: ['A', 'B'], isStored: false });
});
