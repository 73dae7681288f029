/*
 * Checks the path from an article's layout to its styles: `createArticleStyleSheet` turns
 * elements, tags and custom styles into a style sheet, `assignArticleLayoutImage` adds the frame
 * of an image, and `getArticleLayout` chooses the layout beforehand. The expected numbers follow
 * from the text size, device type and view size given here.
 */
import type { ArticleLayout } from '@/config/formats/articleLayout';
import { assignArticleLayoutImage } from './assignArticleLayoutImage';
import { getArticleLayout } from './getArticleLayout';
import { createArticleStyleSheet } from './setArticleLayout';

const look = {
  customColors: [{ name: 'brand', color: { dark: '#fff', light: '#123456' } }],
  scheme: 'light',
  articleConfig: { fontFamily: { android: 'Paper' } },
  baseFontSize: 18,
  deviceType: 'phone',
} as const;

/**
 * The first 'title' is there to be overridden: the last element of a name counts, so its factor of
 * 9 must not show.
 */
const layout: ArticleLayout = {
  elements: [
    { name: 'title', fontSizeFactor: 9 },
    { name: 'title', fontSizeFactor: 1.5, lineHeightFactor: 1.2, color: '%brand%', fontWeight: 'bold', padding: 4 },
    { name: 'teaser', fontSizeFactor: { phone: 1.2, tablet: 1.5 }, lineHeightFactor: 2, fontFamily: 'Other' },
  ],
  general: { tags: [{ name: 'b', color: '%brand%', fontFamily: 'Bold', margin: { top: 1 } }, { name: 'i' }] },
  customStyles: [{ name: 'box', textAlign: 'center', backgroundColor: 'red', maxWidth: 0 }],
};

it('builds the styles of an article', () => {
  const sheet = createArticleStyleSheet(layout, look);
  // The size is 18 * 1.5 = 27, and the line height builds on that: 27 * 1.2 = 32.4. 'Paper' comes
  // from `articleConfig`, because the title names no family.
  expect(sheet.defaultTitle).toEqual({
    fontFamily: 'Paper',
    fontWeight: 'bold',
    fontSize: 27,
    lineHeight: expect.closeTo(32.4),
    color: '#123456',
    textAlign: 'left',
  });
  expect(sheet.viewTitle).toEqual({
    padding: 4,
    alignSelf: 'flex-start',
    alignItems: 'flex-start',
    backgroundColor: 'transparent',
  });
  expect(sheet.defaultTeaser).toMatchObject({ fontFamily: 'Other', fontSize: expect.closeTo(21.6) });
  expect(sheet.tags).toEqual({ b: { color: '#123456', fontFamily: 'Bold', marginTop: 1 }, i: {} });
  expect(sheet.classes.box).toMatchObject({ textAlign: 'center', backgroundColor: 'red' });
  expect(sheet.classes.box).not.toHaveProperty('maxWidth');

  // The title's plain factor holds on any device, 20 * 1.5 = 30. The teaser has factors for phone
  // and tablet only, so on another device it gets no size and hence no line height either.
  const larger = createArticleStyleSheet(layout, { ...look, baseFontSize: 20, deviceType: 'other' });
  expect(larger.defaultTitle?.fontSize).toBe(30);
  expect(larger.defaultTeaser).not.toHaveProperty('fontSize');
  expect(larger.defaultTeaser).not.toHaveProperty('lineHeight');
  // The tags are expected to be the very same object, although text size and device have changed.
  expect(larger.tags).toBe(sheet.tags);
});

// The image may take 0.4 * 800 = 320 of the height. At ratio 1.5 the full width of 400 gives
// 266.67, which fits; at ratio 1 it would give 400, so the height is cut to 320 and the width
// follows. Without a ratio the greatest frame is used and `imageHeight` stays absent.
it.each([
  [1.5, 400, 266.67, 266.67],
  [1, 320, 320, 320],
  [undefined, 400, 320, undefined],
])('frames an image of ratio %s', (ratio, width, height, imageHeight) => {
  const frame = { frame: { width: 400, height: 800 }, ratio, maxWidth: 500 };
  const withImage = { elements: [{ name: 'image', relHeight: 0.4 }] };
  const result = assignArticleLayoutImage({ classes: {} }, withImage, undefined, 'light', frame);
  expect(result.sheet.viewImage).toMatchObject({ width, height: expect.closeTo(height) });
  expect(result.imageHeight).toEqual(imageHeight && expect.closeTo(imageHeight));
});

it('chooses the layout for the view and applies its aspect', () => {
  const frame = { width: 400, height: 800 };
  const element = { name: 'title', aspects: [{ name: 'wide', values: { maxWidth: 9 } }] };
  const small: ArticleLayout = { orientation: 'portrait', size: 'small', elements: [element] };
  const breakpoints = { small: { width: 0, height: 0 } };
  const choose = (aspect?: string) =>
    getArticleLayout({ layouts: [{ ...small, aspect }], breakpoints }, 'phone', frame);
  expect(choose('wide')).toMatchObject({ elements: [{ name: 'title', maxWidth: 9 }] });
  expect(choose('')).toMatchObject({ elements: [element] });
  // A single `layout` comes back as the same object, with no breakpoints needed.
  expect(getArticleLayout({ layout }, 'phone', frame)).toBe(layout);
  expect(getArticleLayout({ layouts: [], breakpoints }, 'phone', frame)).toHaveProperty('error');
});
