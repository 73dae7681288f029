import { filterHtmlText, getFirstWordsOfHtml } from './html';

test.each([
  ['<p>A&amp;B</p>\tC', 'A&B  C'],
  ['&lt;b&gt;bold&lt;/b&gt;', 'bold'],
  ['', undefined],
  [undefined, undefined],
])('filterHtmlText(%j) is %j', (html, expected) => {
  expect(filterHtmlText(html)).toBe(expected);
});

test.each([
  ['Die neue Brücke ist fertig', 'Die neue …'],
  ['<b>Hallo</b>', 'Hallo'],
  ['zwei   Wörter', 'zwei Wörter'],
  ['Teil eins 2', 'Teil eins'],
  ['', '…'],
  [undefined, '…'],
])('the first words of %j are %j', (html, expected) => {
  expect(getFirstWordsOfHtml(html, 2, '…')).toBe(expected);
});
