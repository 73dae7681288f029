/*
 * Pins down the pure rules behind an ad slot: which entry is chosen, how its address is put
 * together, how its page is fitted and scaled, and when a page no longer belongs to the ad.
 */
import { buildAdSlot, fillAdUrl, fitFrame, leavesAd } from './adSlot';

const size = { width: 300, height: 250 };
/**
 * The entry is spread last, so a case can override even the tag and the enabled flag that would
 * otherwise make it match.
 */
const slot = (entry: object, block: object = {}) =>
  buildAdSlot(
    { webUrl: 'https://a.example/show', size, ...block, showAdOnTagList: [{ tag: 't', enabled: true, ...entry }] },
    't',
  );

// In the third case the address has a question mark but no ampersand, so the tag follows without
// any separator.
it.each([
  ['https://a.example/show', 'https://a.example/show?pos=2'],
  ['https://a.example/show?', 'https://a.example/show?pos=2'],
  ['https://a.example/show?a=1', 'https://a.example/show?a=1pos=2'],
  ['https://a.example/show?a=1&b=2', 'https://a.example/show?a=1&b=2&pos=2'],
])('adds the tag to %s', (webUrl, expected) => {
  expect(slot({ addTagtoAdUrl: 'pos=2' }, { webUrl })?.webUrl).toBe(expected);
});

it('takes the first entry that is on, with its own values before the block’s', () => {
  const showAdOnTagList = [
    { tag: 't', enabled: false, width: 1 },
    { tag: 't', enabled: true, width: 0, height: 90, webUrl: 'https://b.example/?x&y', addTagtoAdUrl: 'pos=2' },
    { tag: 't', enabled: true, width: 3 },
  ];
  // Width 0 falls back to the block's 300 while height 90 wins. The separator is a question mark
  // although the entry's own address has one, because only the block's address is looked at.
  expect(buildAdSlot({ webUrl: 'https://a.example', size, destinationUrl: '/ziel', showAdOnTagList }, 't')).toEqual({
    webUrl: 'https://b.example/?x&y?pos=2',
    destinationUrl: '/ziel',
    size: { width: 300, height: 90 },
    isHtmlContent: false,
  });
  expect(slot({ contentIsHTML: true })?.isHtmlContent).toBe(true);
  // Three ways to get no ad: enabled is a string instead of true, the tag is another one, or the
  // block has no address even though the entry has.
  expect([
    slot({ enabled: 'true' }),
    slot({ tag: 'u' }),
    slot({ webUrl: 'https://b.example' }, { webUrl: '' }),
  ]).toEqual([undefined, undefined, undefined]);
});

// The ratio is 300 / 250 = 1.2. A room of 600 by 250 allows a width of 250 * 1.2 = 300 and leaves
// 150 on either side; one 225 wide gives a height of 225 / 1.2 = 187.5.
it.each([
  [{ width: 300, height: 250 }, { left: 0, top: 0, width: 300, height: 250 }, '1'],
  [{ width: 600, height: 500 }, { left: 0, top: 0, width: 600, height: 500 }, '2'],
  [{ width: 600, height: 250 }, { left: 150, top: 0, width: 300, height: 250 }, '1'],
  [{ width: 225, height: 999 }, { left: 0, top: 0, width: 225, height: 187.5 }, '0.75'],
])('fits the page into %j', (room, frame, scale) => {
  expect(fitFrame(size, room)).toEqual(frame);
  // In a plain replacement string $& would stand for the matched text, so this edition name shows
  // that it is inserted literally.
  expect(fillAdUrl('/ad?s=<scale>&a=<ausg>&t=<scale>', frame.height / size.height, 'a$&b')).toBe(
    `/ad?s=${scale}&a=a$&b&t=${scale}`,
  );
});

it('knows which pages lead away from the ad', () => {
  // The first 30 characters end within the word morgenglocke, so the differing last digit is not
  // compared.
  const ad = 'https://ads.example/morgenglocke/1';
  expect(
    ['about:blank', 'https://ads.example/morgenglocke/2', 'https://shop.example/'].map((url) => leavesAd(ad, url)),
  ).toEqual([false, false, true]);
});
