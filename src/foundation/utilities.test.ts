/*
 * Checks small helpers for sizes, encodings, request headers, cell heights, element data and
 * absent members, comparing fixed input with fixed results.
 */
import { base64EncodeUnicode } from './base64';
import { calcCellItemHeight } from './cellItemHeight';
import { stringToAsciiToSha256Base64Encoded } from './digest';
import { elementDataByName } from './elementData';
import { formatBytes } from './formatBytes';
import { applicationNameForUserAgent, getUserAgentHeaders } from './headers';
import { stripEmptyItemsFromObject } from './stripEmptyItems';

// The helpers run while the table is built, so each row holds a finished result. 1500 / 1024 is
// about 1.4648, which gives 1.46 without a second argument and 1 with -1.
test.each([
  [formatBytes(0), '0 Bytes'],
  [formatBytes(1536, 1), '1.5 KB'],
  [formatBytes(1024 * 1024, 1), '1 MB'],
  [formatBytes(1500, -1), '1 KB'],
  [formatBytes(1500), '1.46 KB'],
  [formatBytes(0.5), '0.5 Bytes'],
  [formatBytes(-1), '?'],
  [base64EncodeUnicode('ä'), 'w6Q='],
  [applicationNameForUserAgent(''), 'zarn Tidegram (Android)'],
  [applicationNameForUserAgent('UA'), 'UA, zarn Tidegram (Android)'],
])('%#: %s', (result, expected) => {
  expect(result).toBe(expected);
});

test('request headers', () => {
  expect(getUserAgentHeaders('UA')).toEqual({
    'User-Agent': 'UA',
    'X-Marlex-Client': 'Marlex/2025.12.22(android)',
  });
  // A header given by the caller wins over the standard one.
  expect(getUserAgentHeaders('UA', { 'X-Marlex-Client': 'x' })['X-Marlex-Client']).toBe('x');
});

test('the code challenge is that of RFC 7636', async () => {
  const verifier = 'dBjftJeZ4CVP-mB92K27uhbUJU1p1r_wW1gFWFOEjXk';
  expect(await stringToAsciiToSha256Base64Encoded(verifier)).toBe('E9Melhoa2OwvFrEMTJguCHaoeK1t8URWbuGJSstw-cM');
  // The euro sign lies beyond 127, and such a verifier is refused instead of being encoded in
  // another way.
  await expect(stringToAsciiToSha256Base64Encoded('5 €')).rejects.toThrow(
    "Character € can't be represented by a US-ASCII byte.",
  );
});

test.each([
  [{}, 96],
  [{ text: { lines: 0 } }, 43.2],
  [{ publication: { show: false }, editionPage: { page: true } }, 6 + 19 + 21.6 + 52.8],
])('an item of %j is %d high', (config, height) => {
  // The heights are sums of fractions, which floating point may miss by a hair, so they are
  // compared approximately.
  expect(calcCellItemHeight(config)).toBeCloseTo(height);
});

test('finds the data of a display element', () => {
  const settings = [
    { name: 'title', map: ['headline', 'title'] },
    { name: 'story', map: 'body' },
  ];
  const data = { title: 'T', body: 'B' };
  // The data has no `headline`, so the next name in the list, `title`, answers. `kicker` has no
  // setting and gives undefined.
  expect(['title', 'story', 'kicker'].map((name) => elementDataByName(data, settings, name))).toEqual([
    'T',
    'B',
    undefined,
  ]);
});

test('drops absent members to any depth', () => {
  // The strict comparison tells a hole from an undefined item, which `toEqual` would not.
  const stripped = stripEmptyItemsFromObject({ a: undefined, b: null, c: [1, undefined, { d: undefined }] });
  // biome-ignore lint/suspicious/noSparseArray: the position stays, without an item
  expect(stripped).toStrictEqual({ b: null, c: [1, , {}] });
});
