/*
 * Checks which ad comes up for the pages reached and left, which motif suits the device, and how
 * high the ad may stand. The entries are built from short texts, and each title doubles as the
 * expected answer.
 */
import type { InterstitialEntry } from '@/foundation/records/interstitial';
import { chooseInterstitial, chooseMotif, interstitialHeight, type ShownPages } from './chooseInterstitial';

/** "b5" stands before page 5, "h4" behind page 4. */
const buildEntries = (text: string): InterstitialEntry[] =>
  text.split(' ').map((title) => ({
    title,
    position: title.startsWith('b') ? 'before' : 'behind',
    page: Number(title.slice(1)),
  }));

// The columns are the name, the entries, the left and right page reached, the pages left and the
// title expected. They pin down the order of the search: with "b7 h4", going from 4 and 5 to 6 and
// 7, nothing stands before 6, so "h4" wins over "b7".
test.each<[string, string, number | undefined, number | undefined, ShownPages | undefined, string | undefined]>([
  ['the first page', 'b1 h1', 1, undefined, undefined, 'b1'],
  ['nothing left yet', 'h1 h2', 1, undefined, undefined, undefined],
  ['a page with an ad of its own', 'h4 b5', 5, undefined, [4, 0], 'b5'],
  ['the other neighbour', 'h4 b5', 3, undefined, [4, 0], 'h4'],
  ['the right page of the pair that was left', 'h5', 6, 7, [4, 5], 'h5'],
  ['the right page after those left', 'b7 h4', 6, 7, [4, 5], 'h4'],
  ['the right page', 'b7', 6, 7, [4, 5], 'b7'],
  ['the same page, held differently', 'h4', 4, undefined, [4, 0], 'h4'],
  ['a pair without number', 'b4', Number.NaN, undefined, [3, 0], undefined],
  ['two for one page', 'b2 b2', 2, undefined, undefined, 'b2'],
])('reaching %s', (_name, entries, left, right, leftBehind, expected) => {
  expect(chooseInterstitial(buildEntries(entries), left, right, leftBehind)?.title).toBe(expected);
});

test('a page given as text has no ad', () => {
  // Pages are compared strictly, so the text '5' doesn't equal the number 5.
  expect(chooseInterstitial([{ page: '5', position: 'before' }], 5, undefined, undefined)).toBeUndefined();
});

test('motifs are made for one kind of device and one way to hold it', () => {
  const entry = { motivList: [{ type: 'tablet_landscape' }, { type: 'smartphone_portrait' }] };
  expect(chooseMotif(entry, true, false)).toBe(entry.motivList[1]);
  expect(chooseMotif(entry, false, true)).toBe(entry.motivList[0]);
  // A tablet held upright asks for `tablet_portrait`. No other motif stands in for a missing one.
  expect(chooseMotif(entry, false, false)).toBeUndefined();
});

test('an ad leaves some of the page free', () => {
  expect(interstitialHeight({ width: 400, height: 800 }, 1000 / 500)).toBe(200);
  // A shape of 0.5 would need 400 / 0.5 = 800, the full height, so the limit of 0.85 * 800 = 680
  // applies. The wide ad above needs only 400 / 2 = 200 and keeps its shape.
  expect(interstitialHeight({ width: 400, height: 800 }, 500 / 1000)).toBe(680);
});
