/*
 * Checks how pages become sections, with pages written as short texts, and then which fields a
 * single article receives from its page, titles and edition. Each page also carries an ad, which
 * must not turn up in any result.
 */
import type { PageEntry } from '@/foundation/records/page';
import { groupSections } from './groupSections';

const edition = { name: 'stadt', publicationDay: '2026-05-14' };

/** "A:x,y" is a page of the section A with the articles x and y. */
const buildPages = (text: string): PageEntry[] =>
  text.split(' ').map((entry, index) => {
    // "B:" yields one article with an empty `uuid`, since splitting an empty text gives one empty
    // part. `groupSections` drops it, which leaves a page without articles.
    const [section, articles = ''] = entry.split(':');
    const boxlist = articles.split(',').map((uuid) => ({ type: 'AR', uuid }));
    return { id: `p${index + 1}`, page: index + 1, section, boxlist: [{ type: 'GR', uuid: 'ad' }, ...boxlist] };
  });

test.each([
  ['A:x,y A:z B: A:w', 'A:x,y,z A:w'],
  ['A:x B:y A:x', 'A:x B:y A:x'],
  ['A:x A:x', 'A:x,x'],
  ['A: B:', ''],
])('pages %s', (pages, expected) => {
  const groups = groupSections(buildPages(pages), {}, edition, () => true);
  expect(groups.map(({ title, article }) => `${title}:${article.map(({ uuid }) => uuid)}`).join(' ')).toBe(expected);
});

test('an article has its titles, its page and whether it may be opened', () => {
  const titles = [{ uuid: 'x', title: 'Neue Brücke', shortTitle: 'Brücke' }];
  // Only `p1` has titles and only page 1 is allowed, so the second article shows the result
  // without either.
  const [first, second] = groupSections(buildPages('A:x B:y'), { p1: { titles } }, edition, ({ page }) => page === 1);
  const issue = { pubday: '2026-05-14', edition: 'stadt' };
  expect(first?.article).toEqual([{ type: 'AR', ...titles[0], ...issue, page: 1, pageId: 'p1', allowedPage: true }]);
  expect(second?.article).toEqual([{ type: 'AR', uuid: 'y', ...issue, page: 2, pageId: 'p2', allowedPage: false }]);
});
