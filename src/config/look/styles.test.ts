/*
 * Pins down how configured paddings, margins, borders, shadows, texts and alignments become React
 * Native styles. Most cases are tables of an input and the exact style expected. Console warnings
 * are caught by a spy that is renewed for each test, so that a case can check both the result and
 * whether a value was reported.
 */
import { getJustifyStyles } from './arrangement';
import { getBorderStyles } from './borders';
import { getInnerHeight, getMarginStyles, getMarginWidth, getPaddingStyles, getPaddingWidth } from './insets';
import { getShadowHeightCorrection, getShadowStyles } from './shadows';
import { getFontFamily, getMarginWithHeightStyles, getTextElementStyles } from './texts';

/**
 * Shared by all tests here; the cases on padding read it to tell silent values from reported ones.
 */
let warn: jest.SpyInstance;
beforeEach(() => {
  warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => warn.mockRestore());

// Each row gives the padding, its style, the summed width and the summed height. A plain 8 counts
// on both sides, hence 16 and 16. With horizontal 10 and left 5 the width is 20, so the horizontal
// value decides there, although the style keeps both. Top '3' and bottom 4 give the height 7.
it.each([
  [8, { padding: 8 }, 16, 16],
  ['8', { padding: 8 }, 16, 16],
  ['12px', { padding: 12 }, 24, 24],
  [{ horizontal: 10, left: 5 }, { paddingHorizontal: 10, paddingLeft: 5 }, 20, 0],
  [{ top: '3', bottom: 4, right: 0 }, { paddingTop: 3, paddingBottom: 4, paddingRight: 0 }, 0, 7],
  [undefined, {}, 0, 0],
  [null, {}, 0, 0],
])('reads the padding %j', (padding, style, width, height) => {
  expect(getPaddingStyles({ padding })).toEqual(style);
  expect(getPaddingWidth({ padding })).toBe(width);
  expect(getInnerHeight({ padding })).toBe(height);
  // Absent paddings, undefined as well as null, must stay silent too.
  expect(warn).not.toHaveBeenCalled();
});

// The message names the style key that was to be set and quotes the whole element, so its wording
// is part of what is checked.
it.each([
  ['abc', 'assignFloatValue(): wrong value "abc" for element "padding", config: {"padding":"abc"}'],
  [
    { top: { x: 1 } },
    'assignFloatValue(): found wrong object "{"x":1}" for element "paddingTop", config: {"padding":{"top":{"x":1}}}',
  ],
])('warns of the unreadable padding %j and skips it', (padding, message) => {
  expect(getPaddingStyles({ padding })).toEqual({});
  // Comparing the full list of calls also proves that the value is reported once and not repeated.
  expect(warn.mock.calls).toEqual([[message]]);
});

it('reads margins', () => {
  expect(getMarginStyles({ margin: { vertical: 2, left: '4' } })).toEqual({ marginVertical: 2, marginLeft: 4 });
  expect(getMarginWidth({ margin: { left: 4, right: 3 } })).toBe(7);
  expect(getMarginStyles(undefined)).toEqual({});
});

// Without a fallback colour an empty border still yields 'transparent'. A corner is configured
// inside its side: leftRadius under top becomes borderTopLeftRadius.
it.each([
  ['nothing', {}, undefined, {}],
  ['an empty border', { border: {} }, undefined, { borderColor: 'transparent' }],
  [
    'a side with a corner',
    { border: { top: { width: 1, leftRadius: 4 } } },
    '#ccc',
    { borderColor: '#ccc', borderTopWidth: 1, borderTopColor: '#ccc', borderTopLeftRadius: 4 },
  ],
  [
    'line style, colours and radius',
    { borderStyle: 'dashed', border: { radius: '3', width: 2, color: 'red', left: { color: 'blue' } } },
    undefined,
    { borderStyle: 'dashed', borderRadius: 3, borderWidth: 2, borderColor: 'red', borderLeftColor: 'blue' },
  ],
])('draws the border of %s', (_name, element, fallback, style) => {
  expect(getBorderStyles(undefined, element, 'light', fallback)).toEqual(style);
});

// The first shadow has no colour and gets '#000'. The second has an offset whose width is 0, which
// must survive as a real value.
it('draws shadows', () => {
  expect(getShadowStyles(undefined, { shadow: { radius: 3 } }, 'light')).toEqual({
    shadowColor: '#000',
    shadowRadius: 3,
  });
  const shadow = { color: 'red', opacity: 0.5, elevation: 2, radius: 1, offset: { width: 0, height: 2 } };
  expect(getShadowStyles(undefined, { shadow }, 'light')).toEqual({
    shadowColor: 'red',
    shadowOpacity: 0.5,
    elevation: 2,
    shadowRadius: 1,
    shadowOffset: { width: 0, height: 2 },
  });
  expect(getShadowHeightCorrection({ shadow })).toBe(2);
  expect(getShadowHeightCorrection({})).toBe(0);
});

// The list after the element holds default colour, default size, factor and largest size. 20 times
// 60 would be 1200 and is held at 999, or at 30 when that is given. 14.6 is cut to 14 before the
// factor 1.5, which gives 21 and not 21.9.
it.each([
  ['defaults', undefined, [], { color: '#000', fontSize: 12 }],
  ['the largest size', { fontSize: 20 }, [undefined, undefined, 60], { color: '#000', fontSize: 999 }],
  ['a given largest size', { fontSize: 20 }, [undefined, undefined, 60, 30], { color: '#000', fontSize: 30 }],
  ['the factor after the cut', { fontSize: 14.6 }, ['red', 10, 1.5], { color: 'red', fontSize: 21 }],
  ['an unreadable size', { fontSize: 'big' }, ['red', 15], { color: 'red', fontSize: 15 }],
  [
    'Android values first',
    {
      fontSize: 14,
      font: 'a',
      lineHeight: 20,
      android: { fontSize: 18, font: 'b', lineHeight: 22 },
      textAlign: 'center',
    },
    [undefined, undefined, 2],
    { color: '#000', fontSize: 36, fontFamily: 'b', lineHeight: 44, textAlign: 'center' },
  ],
  ['no line height of Android alone', { android: { lineHeight: 22 } }, [], { color: '#000', fontSize: 12 }],
] as const)('styles texts with %s', (_name, element, [color, size, factor, max], style) => {
  expect(getTextElementStyles(undefined, element, 'light', color, size, factor, max)).toEqual(style);
});

it('reads the remaining text and layout values', () => {
  // Two lines of size 10 at 1.35 each need 27.
  expect(getMarginWithHeightStyles({ margin: 2, fontSize: 10 }, 2)).toEqual({ margin: 2, height: 27 });
  expect(getFontFamily({ fontFamily: { android: 'serif', web: 'x' } })).toBe('serif');
  expect(getFontFamily({ fontFamily: 'mono' })).toBe('mono');
  expect(getFontFamily({})).toBeUndefined();
  expect(getJustifyStyles({ alignSelf: 'center' })).toEqual({
    justifyContent: 'flex-start',
    alignItems: 'stretch',
    alignSelf: 'center',
  });
});
