/*
 * Checks how `findGridConfig` gets from the size of an area to a breakpoint and from there to a
 * layout. The cases cover the default breakpoints, device type and orientation of a breakpoint,
 * the precedence among several that fit, and the results when nothing does.
 */
import { defaultBreakpoints, findGridConfig } from './gridVariant';

/**
 * Landscape comes first; the last two tests pick layouts by that position.
 */
const variantsFor = (size: string | string[]) =>
  (['landscape', 'portrait'] as const).map((orientation) => ({ size, orientation, description: `${size}` }));

// The defaults are measured in landscape, so in portrait the height counts: 390 x 844 exceeds 768
// and is a tablet size even on a phone. A limit has to be exceeded, not just reached, which keeps
// 800 x 1280 below 'xlargeTablet'. A square counts as portrait.
test.each([
  [390, 844, 'mediumTablet', 'portrait'],
  [844, 390, 'mediumTablet', 'landscape'],
  [360, 640, '2xlargeSmartphone', 'portrait'],
  [320, 568, '2xlargeSmartphone', 'portrait'],
  [800, 1280, 'largeTablet', 'portrait'],
  [1024, 1366, 'xlargeTablet', 'portrait'],
  [300, 300, 'smallSmartphone', 'portrait'],
])('an area of %i x %i is a %s in %s', (width, height, size, orientation) => {
  const variants = Object.keys(defaultBreakpoints).flatMap(variantsFor);
  expect(findGridConfig(variants, defaultBreakpoints, 'phone', { width, height }, 'home')).toMatchObject({
    size,
    orientation,
  });
});

test.each([
  [700, 1000, 'wide'],
  [1000, 700, 'wide'],
  [500, 900, 'rest'],
])('measured in portrait, %i x %i is "%s"', (width, height, size) => {
  // On a phone `tablet` is filtered out; otherwise its width of 700 would win in all three rows.
  const breakpoints = {
    rest: { width: 0, height: 0 },
    wide: { width: 600, height: 0, valueOrientation: 'portrait' },
    tablet: { width: 700, height: 0, devicetype: 'tablet' },
  };
  const variants = [...variantsFor('rest'), ...variantsFor(['wide', 'other']), ...variantsFor('tablet')];
  const found = findGridConfig(variants, breakpoints, 'phone', { width, height }, 'home');
  expect(found).toMatchObject({ size: size === 'rest' ? 'rest' : ['wide', 'other'] });
});

test('the later of two fitting layouts is used, and a greater ratio beats a greater width', () => {
  const breakpoints = { slim: { width: 10, height: 0, ratio: 1.5 }, wide: { width: 500, height: 0 } };
  // 800 / 400 = 2 exceeds the ratio of 1.5, and as ratio is sorted last, 'slim' beats the wider
  // breakpoint. Index 2 is its second landscape layout.
  const variants = [...variantsFor('slim'), ...variantsFor('slim'), ...variantsFor('wide')];
  expect(findGridConfig(variants, breakpoints, 'phone', { width: 800, height: 400 }, 'home')).toBe(variants[2]);
});

test('says what is missing', () => {
  const frame = { width: 300, height: 600 };
  // Turned to portrait, the limit of 600 meets a height of exactly 600 and isn't exceeded.
  const breakpoints = { big: { width: 600, height: 0 } };
  expect(findGridConfig([], breakpoints, 'phone', frame, 'home')).toEqual({
    error: "Fehlerhafte Layoutdefinition (home): Keine geeigneten Breakpoints für Bildschirmbreite '300' definiert.",
  });
  const landscapeOnly = variantsFor('2xlargeSmartphone').slice(0, 1);
  expect(findGridConfig(landscapeOnly, defaultBreakpoints, 'phone', frame, 'home')).toEqual({
    error:
      "Fehlerhafte Layoutdefinition (home): Es wurde kein Layout für Breakpoint '2xlargeSmartphone' und Orientierung 'portrait' gefunden.",
  });
  expect(findGridConfig(landscapeOnly, undefined, 'phone', frame, 'home')).toBeUndefined();
  expect(findGridConfig(landscapeOnly, breakpoints, 'phone', undefined, 'home')).toBeUndefined();
});
