/*
 * Checks the gallery's arithmetic for upright and low windows, with and without thumbnails and
 * captions.
 */
import { layoutGallery, stripOffset } from './galleryLayout';

// In the low window the thumbnail is 60 * 0.8 = 48 and the strip 48 + 16 = 64, which leaves 400 -
// 64 = 336.
it.each([
  ['phone', { width: 412, height: 800 }, true, 40, { thumb: 60, unit: 16, listHeight: 684, captionBottom: 76 }],
  ['low window', { width: 800, height: 400 }, true, 0, { thumb: 48, unit: 8, listHeight: 336, captionBottom: 80 }],
  ['low, captions', { width: 800, height: 400 }, true, 40, { listHeight: 280, captionBottom: 80 }],
  ['no thumbnails', { width: 412, height: 800 }, false, 40, { listHeight: 740, captionBottom: 20 }],
  ['low, none', { width: 800, height: 400 }, false, 0, { listHeight: 400, captionBottom: 36 }],
])('makes room for captions and thumbnails: %s', (_name, size, hasThumbs, caption, expected) => {
  expect(layoutGallery(size, 60, hasThumbs, caption)).toMatchObject(expected);
});

// Index 3 is the edge: 3 * 70 - 30 = 180 is not more than 360 / 2, so it stays at 0.
it('keeps the strip at its start for the first thumbnails', () => {
  expect([0, 3, 8].map((index) => stripOffset(index, 60, 360))).toEqual([0, 0, 560]);
});
