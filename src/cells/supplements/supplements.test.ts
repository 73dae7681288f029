/*
 * Checks the plain functions behind the supplements cell without rendering anything: reading the
 * feed, deciding on access, finding faults in the configuration and laying out the covers. Most
 * cases are tables or small feeds built on the spot, with the expected numbers written out.
 */
import { parseXml } from '@/foundation/parseXml';
import { findSupplementsFault } from './findSupplementsFault';
import { readComintoSupplements } from './readComintoSupplements';
import { needsAccess } from './supplementAccess';
import { getCoverSize, toColumns } from './tileLayout';

test('the feed: entries of the edition by its name or shortcut, with the catalogue of their last link', () => {
  const link = (rel: string, href: string) => `<link rel="${rel}" href="${href}"/>`;
  const entry = (issue: string, links: string) =>
    `<entry><title>Garten</title><published>2027-01-09T10:00:00Z</published><Issues><Issue><id>${issue}</id></Issue></Issues>${links}</entry>`;
  // The edition has the name '0123' and, unless told otherwise, the shortcut 'BIR'. Only the three
  // fields taken from the links are compared.
  const read = (entries: string, shortcut = 'BIR') =>
    readComintoSupplements(parseXml(`<feed>${entries}</feed>`), { name: '0123', shortcut }).map(
      ({ id, url, previewMedium }) => [id, url, previewMedium],
    );
  // The ampersand is escaped for XML and comes back plain in the expected id and address.
  const web = 'https://x.example/show?catalogId=77&amp;lang=de';
  expect(
    read(
      entry('0123', link('enclosure', '/c.jpg') + link('alternate', web)) +
        entry('123', link('alternate', web)) +
        entry('BIR', link('enclosure', '/d.jpg')),
    ),
  ).toEqual([
    ['77&lang=de', 'https://x.example/show?catalogId=77&lang=de', '/c.jpg'],
    ['0', undefined, '/d.jpg'],
  ]);
  // Neither the issue nor the shortcut has a text here, and two empty values must not count as a
  // match.
  expect(read(entry('', link('enclosure', '/c.jpg')), '')).toEqual([]);
});

const item = { id: '1', uuid: '1', name: '1', title: 'Garten' };
// From the weakest rule to the strongest: no rules leave a supplement open, the general rule
// closes it, an exception for its title overrides that, and its own permission beats them all,
// with '' meaning open.
test.each([
  [item, undefined, false],
  [item, { openAsSubscriber: true }, true],
  [item, { openAsSubscriber: true, exceptions: [{ title: 'Garten', openAsSubscriber: false }] }, false],
  [{ ...item, permission: '' }, { openAsSubscriber: true }, false],
  [{ ...item, permission: 'abo' }, undefined, true],
])('%j with the rules %j needs access: %s', (supplement, rules, expected) =>
  expect(needsAccess(supplement, rules)).toBe(expected),
);

const missingElements = 'missing or wrong definition config.scrollview.elements definition.';
// A grid that is switched off still needs its font size, and an enabled one needs a whole number
// of elements: 2.5 is refused, 3 passes.
test.each([
  [undefined, 'missing config.supplementsConfig.scrollview definition.'],
  [{ scrollview: { enabled: false } }, 'missing/invalid titleFontSize'],
  [{ scrollview: { enabled: false }, titleFontSize: 12 }, undefined],
  [{ scrollview: { enabled: true, direction: 'vertical', elements: 2.5 } } as const, missingElements],
  [{ scrollview: { enabled: true, direction: 'vertical', elements: 3 } } as const, undefined],
])('the configuration %j lacks: %s', (config, fault) => expect(findSupplementsFault(config)).toBe(fault));

test('covers fill their column, or are as wide as their picture', () => {
  const cell = { width: 400, height: 500 };
  const room = { cell, elements: 2, space: 20, titleHeight: 25, isSquare: false, isHorizontal: true };
  // Two rows share 500 less one space of 20, so 240 each; less the title of 25 that leaves 215. A
  // picture of 100 by 200 then makes the width 215 * 100 / 200 = 107.5.
  expect(getCoverSize(room, { width: 100, height: 200 })).toEqual({ width: 107.5, height: 215 });
  expect(getCoverSize(room, undefined).width).toBeCloseTo(215 / 1.41);
  expect(getCoverSize({ ...room, isSquare: true }, undefined)).toEqual({ width: 215, height: 215 });
  // Scrolling down, two columns of 400 / 2 = 200 each give up a gap of 20, which leaves 180.
  expect(getCoverSize({ ...room, isSquare: true, isHorizontal: false }, undefined)).toEqual({
    width: 180,
    height: 180,
  });
  // Five columns of 360 / 5 = 72 would ask for a gap of 4 * 20 = 80. It is capped at half a
  // column, 36, so 36 remain for the cover.
  const narrow = { ...room, cell: { width: 360, height: 500 }, elements: 5, isHorizontal: false };
  expect(getCoverSize(narrow, undefined).width).toBe(36);
  expect(toColumns([1, 2, 3, 4, 5], 2)).toEqual([[1, 2], [3, 4], [5]]);
});
