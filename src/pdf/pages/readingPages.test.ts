/*
 * Checks the list of pages in reading order in two stages. The first tests call the placing of
 * inlays directly and compare the ids as a line of text. The later ones run the selector against a
 * test store that is filled by dispatching pages, inlays and titles. They compare by identity as
 * well as by content, because the list has to remain the same object while nothing in it changes.
 */
import { openTestStore } from '@/backends/openTestStore.testing';
import type { EditionRecord, PageEntry } from '@/foundation/records/page';
import { setPageData, setPagePDFLoaded } from '@/store/slices/contentData';
import { setEditionInlayData } from '@/store/slices/editionlist';
import { setReadingEditionData } from '@/store/slices/readingData';
import { groupSections } from '../contents/groupSections';
import { insertInlays } from './insertInlays';
import { createReadingPages } from './readingPages';

const buildPages = (numbers: (string | number)[]): PageEntry[] =>
  numbers.map((page) => ({ id: `p${page}`, page, isInlay: false }));
const buildInlay = (edition: string, numbers: (string | number)[]): EditionRecord => ({
  edition,
  uuid: edition,
  pubday: '2027-01-01',
  pages: numbers.map((page) => ({ id: `${edition}${page}`, page })),
});

const main = buildPages([1, 2, 3, 4, 5, 6, 7, 8]);

// Inlay pages 3 and '4' both go before page 4, as an odd number is raised to the next even one.
// Page 9 would need a page 10, which never comes, so it is dropped. Both labels parse to NaN,
// which a Map treats as one key, so they meet. A group is used up at its first place, hence a
// single a2 before two pages numbered 2.
test.each([
  ['one with two pages', main, [buildInlay('a', [3, '4'])], 'p1 p2 p3 a3 a4 p4 p5 p6 p7 p8'],
  ['two at one place', main, [buildInlay('a', [5, 6]), buildInlay('b', [6])], 'p1 p2 p3 p4 p5 a5 a6 b6 p6 p7 p8'],
  ['one behind the end', main, [buildInlay('a', [9])], 'p1 p2 p3 p4 p5 p6 p7 p8'],
  ['a number that comes twice', buildPages([1, 2, 2]), [buildInlay('a', [2])], 'p1 a2 p2 p2'],
  ['a label', buildPages([1, 'A', 2]), [buildInlay('a', ['x'])], 'p1 ax pA p2'],
  [
    'a page that is an inlay itself',
    [{ id: 'own', page: 2, isInlay: true }, ...buildPages([2])],
    [buildInlay('a', [2])],
    'own a2 p2',
  ],
])('places inlays: %s', (_name, pages, inlays, expected) => {
  const placed = insertInlays(pages, inlays);
  expect(placed.map(({ id }) => id).join(' ')).toBe(expected);
  // The second call would differ if the first had changed the pages or inlays passed to it.
  expect(insertInlays(pages, inlays)).toEqual(placed);
});

test('an inlay page knows its issue and its place in it', () => {
  const [, , , first, second] = insertInlays(main, [buildInlay('a', [3, 4])]);
  expect([first, second]).toMatchObject([
    { isInlay: true, inlayPos: 1, edition: 'a', pubday: '2027-01-01' },
    { isInlay: true, inlayPos: 2, edition: 'a', pubday: '2027-01-01' },
  ]);
});

describe('the reading list', () => {
  const edition = { uuid: 'e1', name: 'Stadt', publicationDay: '2027-01-01' };
  // Once page 1 has titles, `known` gets its texts, `nameless` goes because its entry has no
  // title, and `unknown` goes because it has neither entry nor url. The last two areas pass
  // unchanged.
  const boxlist = [
    { type: 'AR', uuid: 'known', x: 1, width: 10 },
    { type: 'AR', uuid: 'nameless' },
    { type: 'AR', uuid: 'unknown' },
    { type: 'GR', uuid: 'ad' },
    { type: 'AR', uuid: '' },
  ];
  // Built anew at each call, so that dispatching it twice hands over pages that are equal but not
  // identical.
  const record = () => ({
    edition: 'Stadt',
    uuid: 'e1',
    pubday: '2027-01-01',
    pages: [{ id: 'p1', page: 1, boxlist: boxlist.map((box) => ({ ...box })) }, ...buildPages([2])],
  });

  test('stays the same while its content does', async () => {
    const store = await openTestStore({ epaper: { interface: 'hugo' } });
    const select = createReadingPages();
    expect(select(store.getState(), edition)).toBeUndefined();
    store.dispatch(setReadingEditionData(record()));
    const first = select(store.getState(), edition);
    expect(first).toEqual(record().pages);
    store.dispatch(setReadingEditionData(record()));
    store.dispatch(setPagePDFLoaded('2027-01-01', 'p1', true));
    // Neither equal pages set again nor a changed loading flag may produce a new list.
    expect(select(store.getState(), edition)).toBe(first);

    store.dispatch(setPageData('2027-01-01', 'p1', [{ uuid: 'known', title: 'Neue Brücke' }, { uuid: 'nameless' }]));
    const titled = select(store.getState(), edition);
    expect(titled?.[0]?.boxlist).toEqual([
      {
        ...boxlist[0],
        title: 'Neue Brücke',
        shortTitle: 'Ohne Titel',
        page: 1,
        pubday: '2027-01-01',
        edition: 'Stadt',
      },
      boxlist[3],
      boxlist[4],
    ]);
    // Page 2 received no titles, so its record is kept although the list around it is new.
    expect(titled?.[1]).toBe(first?.[1]);
  });

  test('gives the articles of a bound-in magazine its own issue', async () => {
    const store = await openTestStore({ epaper: { interface: 'hugo' } });
    const page = { id: 'm2', page: 2, boxlist: [{ type: 'AR', uuid: 'recipe' }] };
    const magazine = { edition: 'Magazin', uuid: 'm', pubday: '2026-12-27', pages: [page] };
    store.dispatch(setReadingEditionData(record()));
    store.dispatch(setEditionInlayData(edition.publicationDay, edition.name, edition.uuid, [magazine]));
    store.dispatch(setPageData(magazine.pubday, 'm2', [{ uuid: 'recipe', title: 'Ein Topf für alle' }]));
    const pages = createReadingPages()(store.getState(), edition) ?? [];
    const own = { uuid: 'recipe', edition: 'Magazin', pubday: '2026-12-27' };
    // Page 2 of the magazine goes before page 2 of the main issue, which makes it the second in
    // the list.
    expect(pages[1]?.boxlist).toMatchObject([own]);
    const contents = groupSections(pages, store.getState().contentData.pagelist, edition, () => true);
    // The grouping is given the main edition, yet the article has to keep the day and edition of
    // the magazine.
    expect(contents.flatMap(({ article }) => article).at(-1)).toMatchObject(own);
  });

  test('takes titles only from Hugo', async () => {
    const store = await openTestStore({ epaper: { interface: 'zarn' } });
    store.dispatch(setReadingEditionData(record()));
    store.dispatch(setPageData('2027-01-01', 'p1', [{ uuid: 'known', title: 'Neue Brücke' }]));
    // Titles are in the store here too, but for this interface the areas come through as they were
    // set, including those that a merge would drop.
    expect(createReadingPages()(store.getState(), edition)?.[0]?.boxlist).toEqual(boxlist);
  });
});
