/*
 * Checks how a region is chosen, how the widget's address is put together, which requests the
 * widget may make and how a missing setting is named. All of these are plain functions, so no
 * component is rendered and nothing is loaded.
 */
import { buildWidgetUrl, decideRequest, findRegion, findRuvivoFault } from './widgetUrl';

/**
 * Each value is truthy, since findRuvivoFault takes an empty or zero setting for a missing one.
 */
const android = { host: 'https://w.example/', key: 'k', slot: 7, config: 3 };
const region = { name: 'BIR', region: '4711' };
/**
 * Parsing undoes the percent codes and gives texts, hence '85' and 'true' below.
 */
const read = (url: string) => Object.fromEntries(new URL(url).searchParams);

test('the address has all values in their order', () => {
  // The shorter side of 250 gives the breakpoint 251. Unset values stay in the address as the word
  // undefined.
  expect(buildWidgetUrl({ android }, region, { width: 360, height: 250 }, '#0A64B4')).toBe(
    'https://w.example/widget-loader?key=k&slot=7&config=3&lang=de&region=4711&scrollDirection=h&showControls=true' +
      '&showScrollbar=false&showTitle=true&titleTextAlign=center&titlePaddingTop=5&titleFontColor=%230A64B4' +
      '&titleFontSize=12&titleFontWeight=normal&fontFamily=undefined&breakpoint=251&hSpace=20&vSpace=20&coverRatio=1' +
      '&backgroundColor=transparent&width=auto&height=auto&targetBlank=undefined',
  );
});

// Three elements on a side of 250 give 250 / 3 + 1 = 84.33, rounded up to 85. A side of 70 is not
// above 80 and hides the title unless the config decides.
test.each([
  [{ elementCount: 3 }, { width: 360, height: 250 }, { breakpoint: '85', showTitle: 'true' }],
  [{}, { width: 300, height: 70 }, { showTitle: 'false', scrollDirection: 'h' }],
  [{ title: { enabled: true } }, { width: 300, height: 70 }, { showTitle: 'true' }],
  [{ title: { enabled: false } }, { width: 300, height: 900 }, { showTitle: 'false', scrollDirection: 'v' }],
])('with %j in a cell of %j it says %j', (config, size, expected) =>
  expect(read(buildWidgetUrl({ android, ...config }, region, size, ''))).toMatchObject(expected),
);

test('a region has settings of its own, and may be missing', () => {
  // The empty host must not displace the shared one, while the key must.
  const own = { name: 'BIR', region: '1', android: { key: 'own', host: '' } };
  const config = { android, regioMapping: [own] };
  expect(findRegion(config, { name: 'birkenfurt', shortname: 'BIR' })).toBe(own);
  expect(findRegion(config, { name: 'birkenfurt' })).toBeUndefined();
  expect(findRegion({ android }, { name: 'birkenfurt', shortname: 'BIR' })).toEqual({ name: 'BIR', region: 'BIR' });
  const url = buildWidgetUrl(config, own, { width: 100, height: 100 }, '');
  expect([new URL(url).host, read(url).key]).toEqual(['w.example', 'own']);
});

test('the widget leads to brochures only', () => {
  const url = 'https://w.example/widget-loader?fontFamily=Two Words';
  // The address may come back with its space encoded, and both spellings count as the widget
  // itself.
  const addresses = [url, url.replace(' ', '%20'), 'https://w.example/prospekt/12', 'https://elsewhere.example/'];
  expect(addresses.map((address) => decideRequest(address, url))).toEqual(['load', 'load', 'brochure', 'refuse']);
});

// An empty slot counts as missing.
test.each([
  [undefined, "Missing platform settings 'android' for Ruvivo."],
  [{ android: { ...android, slot: '' } }, 'GridWeelki: missing config.android.slot'],
  [{ android }, undefined],
])('%j lacks: %s', (config, fault) => expect(findRuvivoFault(config)).toBe(fault));
