/*
 * Pins the exact line breaks and tabs of the indented source, the text form of a record, and the
 * page that shows a source in a frame.
 */
import { describeRecord, formatHTML, sourcePage } from './formatHTML';

test.each([
  ['<div><p>x</p></div>', '<div>\r\n\t<p>x</p>\r\n</div>'],
  ['<a>\n<br/>\n<i>x</i></a>', '<a>\r\n<br/>\r\n<i>x</i>\r\n</a>'],
  [
    '<?xml version="1.0"?><ab><cd>1</cd><ef>2</ef></ab>',
    '<?xml version="1.0"?>\r\n<ab>\r\n\t<cd>1</cd>\r\n\t<ef>2</ef>\r\n</ab>',
  ],
])('%s is indented', (html, expected) => {
  expect(formatHTML(html)).toBe(expected);
});

test('a record is shown with its story below', () => {
  expect(describeRecord({ uuid: 'a', body: '<p class="b">x</p><p>y</p>' })).toBe(
    '{"uuid":"a"}"\n<p class="b">x</p>\n<p>y</p>"',
  );
  expect(describeRecord({ uuid: 'a' })).toBe('{"uuid":"a"}');
});

test('nothing in the document ends the frame that shows it as text', () => {
  // The source brings its own closing tag in capitals, so the count ignores case. The one match
  // left is the tag that the page itself ends the frame with.
  expect(sourcePage('a</XMP><script>alert(1)</script>').match(/<\/xmp>/gi)).toHaveLength(1);
});
