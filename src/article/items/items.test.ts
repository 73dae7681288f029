/*
 * Checks how titles and texts are cleaned, which value a configured element shows and where a text
 * is placed.
 */
import type { ArticleItemConfig } from '@/config/formats/cells/articleItem';
import { cleanText, cleanTitle } from './cleanTexts';
import { findTextElement, placeText } from './textElements';

// Only the first line break becomes a blank. An empty title stays an empty string, while a title
// that isn't a string gives undefined.
test.each([
  ['Neue\nBrücke\nfertig', 'Neue Brücke\nfertig'],
  ['Fisch &amp; <b>Chips</b>', 'Fisch &  Chips'],
  ['', ''],
  [' <br> ', ''],
  [2024, undefined],
])('the title %j reads %j', (title, expected) => {
  expect(cleanTitle(title)).toBe(expected);
});

// Here just the first `<br>` vanishes without a blank, and a text with nothing left gives
// undefined.
test.each([
  ['Ein  langer   Text<br>', 'Ein langer Text'],
  ['a<br>b<br>c', 'ab c'],
  [undefined, undefined],
  ['<br>', undefined],
])('the text %j reads %j', (text, expected) => {
  expect(cleanText(text)).toBe(expected);
});

/**
 * `text` is switched off and `story` is missing, so both show nothing, whatever the article holds.
 */
const config: ArticleItemConfig = {
  title: {},
  kicker: {},
  publication: { format: 'DD.MM.YYYY' },
  reference: { label: '%EDITION%, %PUBLDATE%', format: 'D.M.' },
  text: undefined,
};
/**
 * The empty kicker shows nothing although it is configured.
 */
const texts = { uuid: 'a', title: 'Brücke', kicker: '', text: 'Text', pubday: '2026-05-14', edition: 'stadt' };

test.each([
  ['title', 'Brücke'],
  ['kicker', undefined],
  ['text', undefined],
  ['story', undefined],
  ['pubday', '14.05.2026'],
  ['reference', 'Stadtausgabe, 14.5.'],
  ['mediaUrl', undefined],
])('the element %s shows %j', (name, expected) => {
  expect(findTextElement(name, config, { ...texts, editionTitle: 'Stadtausgabe' })?.value).toBe(expected);
});

test('a text takes the room beside its place', () => {
  // Without a picture `noImagePos` counts, and `max` takes what is left: 300 - 10 = 290.
  const layout = { x: 110, y: 4, width: 190, noImagePos: { x: 10, width: 'max' as const } };
  expect(placeText(layout, true, 300)).toMatchObject({ left: 110, top: 4, width: 190 });
  expect(placeText(layout, false, 300)).toMatchObject({ left: 10, top: undefined, width: 290 });
  expect(placeText({ x: 5 }, false, 300)).toEqual({});
});
