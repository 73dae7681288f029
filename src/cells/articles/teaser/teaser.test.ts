/*
 * Checks the helpers that prepare a teaser without a screen or a store: the layout of its parts,
 * the file name of its picture, and its cleaned text and date.
 */
import { pictureName } from './teaserFiles';
import { getTeaserRects } from './teaserRects';
import { cleanTeaserText, writePublication } from './teaserTexts';

test.each([
  [400, 200, false, { isHorizontal: true, width: 122.24, height: 200 }],
  [300, 300, false, { isHorizontal: false, width: 300, height: 148.32 }],
  [400, 200, true, { isHorizontal: true, width: 200, height: 200 }],
  [300, 300, true, { isHorizontal: false, width: 300, height: 300 }],
])('without places, the picture of a teaser of %d × %d is laid out by itself', (width, height, isSquare, expected) => {
  const { isHorizontal, image } = getTeaserRects({ width, height }, { image: {} }, isSquare);
  expect({ isHorizontal, width: image.width, height: image.height }).toEqual({
    ...expected,
    width: expect.closeTo(expected.width),
    height: expect.closeTo(expected.height),
  });
});

test('places are shares of the teaser, as numbers or texts; 0 leaves a side open', () => {
  // 10 % of 400 is 40, 50 % of 400 is 200 and 25 % of 200 is 50.
  const rect = { x: '10', y: 0, width: 50, height: '25%' };
  const { isPlaced, title, image } = getTeaserRects({ width: 400, height: 200 }, { title: { rect } });
  expect(isPlaced).toBe(true);
  expect(title).toEqual({ left: 40, top: undefined, width: 200, height: 50 });
  // The image has no rect, so its four sides are undefined, which toEqual treats as absent.
  expect(image).toEqual({});
});

test.each([
  ['https://x.example/img/pic?w=300', 'pic.png'],
  ['https://x.example/photo.JPG', 'photo.JPG'],
  ['https://x.example/wide.jpeg?v=2', 'wide.jpeg'],
  ['https://x.example/', ''],
])('the picture %s is kept as %s', (address, name) => expect(pictureName(address)).toBe(name));

// Raw line ends are removed before each br becomes one, so only the break after "Zeile" survives.
// A text with nothing but tags and blanks ends as undefined.
test.each([
  ['Zeile<br>zwei\n<b>fett</b> &amp; gut', 'Zeile\nzwei fett  & gut'],
  ['2024', '2024'],
  ['<p> </p>', undefined],
  [undefined, undefined],
])('the text %j reads %j', (text, expected) => expect(cleanTeaserText(text)).toBe(expected));

test('a date shows its year by default; what is no date shows nothing', () => {
  expect(writePublication('2027-01-15T08:00:00')).toBe('Fr 15.01.2027');
  expect(writePublication('2027-01-15T08:00:00', 'D.M.YY')).toBe('15.1.27');
  expect(writePublication('gestern')).toBeUndefined();
});
