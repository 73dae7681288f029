/*
 * Pins down three small search rules with plain values: which characters survive typing, how the
 * history changes and how a printed page is labelled.
 */
import { filterSearchText } from './bar/filterSearchText';
import { updateSearchWordList } from './requests/searchHistory';
import { writeEditionPage } from './results/hugoRow';

test.each([
  ['Köln, Süd!', 'Köln Süd'],
  ['„Maß-Arbeit“ 🎉é', 'Maß-Arbeit '],
  ['Ko\u0308ln', 'Köln'],
  ['?!', ''],
])('of %j the search bar keeps %j', (typed, kept) => expect(filterSearchText(typed)).toBe(kept));

// "neu" pushes out "j", the oldest. "C" counts as the existing "c", and `toBe` demands the very
// same array back when nothing changes.
test('the history keeps ten words, the newest first, each once', () => {
  const ten = [...'abcdefghij'];
  expect(updateSearchWordList(ten, 'neu')).toEqual(['neu', ...'abcdefghi']);
  expect(updateSearchWordList(ten, 'C')).toBe(ten);
  expect(updateSearchWordList(ten, '')).toBe(ten);
});

// Without `edition` or `page` the bare number 7 is still written.
test.each([
  [{ prefix: 'S. ' }, 'S. 7'],
  [{ edition: true, page: true, separator: ', S. ' }, 'Nord, S. 7'],
  [{ prefix: '> ', edition: true }, '> Nord'],
  [undefined, '7'],
])('%j names a printed page %j', (look, label) => expect(writeEditionPage(look, 'Nord', 7)).toBe(label));
