/*
 * Checks that repeated articles are dropped within a section, and that a held list gives way only
 * to one with a section it lacks.
 */
import { dropRepeats, keepSections } from './keepSections';

const article = (uuid: string, page: number) => ({ uuid, page, pubday: '2027-01-15', edition: 'stadt' });
const sections = (...titles: string[]) => titles.map((title) => ({ title, article: [article(title, 1)] }));

test('an article on several pages of a section is listed once', () => {
  // Page 2 comes first and keeps all its entries; on page 3 the second 'a' goes and 'c' stays.
  const section = { title: 'Sport', article: [article('a', 2), article('b', 2), article('a', 3), article('c', 3)] };
  expect(dropRepeats([section])[0]?.article.map(({ uuid }) => uuid)).toEqual(['a', 'b', 'c']);
});

test.each([
  ['the first list', undefined, ['A'], ['A']],
  ['a list that lacks a section stays away', ['A', 'B'], ['B'], ['A', 'B']],
  ['a list with a new section', ['A', 'B'], ['A', 'C'], ['A', 'C']],
])('%s', (_name, held, next, expected) => {
  // Without a held list, undefined is passed on.
  const shown = keepSections(held && sections(...held), sections(...next));
  expect(shown.map(({ title }) => title)).toEqual(expected);
});
