/*
 * Pins down the search addresses of the three servers to the letter, including the order of their
 * keys, along with the small helpers for typed text, the word history and page labels. The
 * builders count days and items differently, so each is tried with its own starting point.
 */
import { filterSearchText } from '../bar/filterSearchText';
import { writeEditionPage } from '../results/hugoRow';
import { updateSearchWordList } from './searchHistory';
import { buildFcmsSearchQuery, buildHugoSearchQuery, buildZarnSearchQuery } from './searchQueries';

test('the maker’s server gets its keys in its order, with only the word encoded', () => {
  expect(buildZarnSearchQuery('https://e.example/suche', {}, 'nord', 'Köln Süd', 0, 30)).toBe(
    'https://e.example/suche?channel=Online&sort=publication&start=1&count=30&stylesheet=channelObjectsTidegram' +
      '&ignorePublication=false&ignoreValid=false&locale=de_DE&onlyWithImage=true&query=K%C3%B6ln%20S%C3%BCd',
  );
  // A configured key that is known already replaces its default in place, new ones follow before
  // the word, and only the first placeholder is filled in. A start item of 30 asks for hit 31.
  const query = { status: 'ok', section: '%EDITION%/%EDITION%', onlyWithImage: false };
  const url = buildZarnSearchQuery('https://e.example/suche?alf_ticket=t', query, 'nord', 'test', 30, 30);
  expect(url).toContain('alf_ticket=t&channel=Online&sort=publication&start=31&');
  expect(url).toMatch(/&onlyWithImage=false&status=ok&section=nord\/%EDITION%&query=test$/);
});

test('the Hugo server searches days from the issue on show, or one issue', () => {
  const base = 'https://h.example/';
  const build = (editions: string[], begin: number, isIssue: boolean) =>
    buildHugoSearchQuery(base, editions, '2024-03-01', begin, 0, 'a&b', 1, 30, isIssue);
  // One day before 1 March 2024 is 29 February, as 2024 is a leap year.
  expect(build(['1', '2', '3'], -1, false)).toBe(
    `${base}searchResults?publicationDateStart=2024-02-29&publicationDateEnd=2024-03-01` +
      '&query=a%26b&offset=1&limit=30&editionDefId=1&editionDefId=2&editionDefId=3',
  );
  expect(build([], 0, false)).toMatch(/&editionDefId=$/);
  // An issue is addressed by its own day, so the begin of -5 leaves no trace.
  expect(build(['7'], -5, true)).toBe(
    `${base}searchResults/publication/2024-03-01?query=a%26b&offset=1&limit=30&editionDefId=7`,
  );
});

test('the fCMS server searches an issue, or days from today', () => {
  jest.useFakeTimers({ now: new Date('2024-05-10T12:00:00') });
  const edition = { uuid: 'u1', name: '7' };
  expect(buildFcmsSearchQuery('https://f.example', edition, 'test', undefined, undefined, 0, false)).toBe(
    'https://f.example/epaper/u1/bereichsuche/?fs-term=test&fs-bereich-offset=0',
  );
  // Ten days before the faked 10 May is 30 April, and a missing end stands for today. Here the
  // edition goes by its name instead of its uuid.
  expect(buildFcmsSearchQuery('https://f.example', edition, 'test', -10, undefined, 60, true)).toBe(
    'https://f.example/bereichsuche/?fs-date-type=frei&fs-edition-ids=7&fs-term=test&fs-sort=newfirst' +
      '&fs-bereich-offset=60&fs-date-start=2024-04-30&fs-date-end=2024-05-10',
  );
  jest.useRealTimers();
});

// Letters typed as base and accent are joined before filtering, or the third case would lose its
// umlaut. The é is dropped, while the space before it stays.
test.each([
  ['Köln, Süd!', 'Köln Süd'],
  ['„Maß-Arbeit“ 🎉é', 'Maß-Arbeit '],
  ['Ko\u0308ln', 'Köln'],
  ['?!', ''],
])('of %j the search bar keeps %j', (typed, kept) => expect(filterSearchText(typed)).toBe(kept));

test('the history keeps ten words, the newest first, each once', () => {
  const ten = [...'abcdefghij'];
  expect(updateSearchWordList(ten, 'neu')).toEqual(['neu', ...'abcdefghi']);
  // The very same array has to come back for a known or empty word, because addSearchWord stores
  // the list only when it is another one.
  expect(updateSearchWordList(ten, 'C')).toBe(ten);
  expect(updateSearchWordList(ten, '')).toBe(ten);
});

// The separator appears only between edition and page, and without any settings the bare page
// number is left.
test.each([
  [{ prefix: 'S. ' }, 'S. 7'],
  [{ edition: true, page: true, separator: ', S. ' }, 'Nord, S. 7'],
  [{ prefix: '> ', edition: true }, '> Nord'],
  [undefined, '7'],
])('%j names a printed page %j', (look, label) => expect(writeEditionPage(look, 'Nord', 7)).toBe(label));
