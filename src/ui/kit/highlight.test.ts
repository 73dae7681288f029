/*
 * Checks how a text is cut at its marked words by writing the parts as one string, with bars
 * between them.
 */
import { splitText } from './highlight';

/** Marked words stand in brackets. */
const mark = (text: string, ...keywords: string[]) =>
  splitText(text, [{ keywords }])
    .map((part) => (part.highlight ? `[${part.text}]` : part.text))
    .join('|');

// The first listed word wins over a longer one, quotes and outer spaces are dropped, and brackets
// are plain letters. Words that end up empty mark nothing; they would otherwise match everywhere
// without moving on.
test.each([
  ['Berlin und BERLIN', ['berlin'], '[Berlin]| und |[BERLIN]'],
  ['abcd', ['ab', 'abc'], '[ab]|cd'],
  ['Autobahn', ['" bahn "'], 'Auto|[bahn]'],
  ['Ärger (neu)', ['ärger', '(neu'], '[Ärger]| |[(neu]|)'],
  ['Straße', ['strasse', '', ' "" '], 'Straße'],
  ['', ['a'], ''],
])('"%s" with the words %j', (text, keywords, expected) => {
  expect(mark(text, ...keywords)).toBe(expected);
});

test('case counts when it is asked for', () => {
  // "Ei" stays in the plain part, together with the space behind it.
  expect(splitText('Ei ei', [{ keywords: ['ei'] }], true).map(({ text }) => text)).toEqual(['Ei ', 'ei']);
});
