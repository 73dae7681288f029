/*
 * Checks how the three fill functions replace placeholders, with plain objects in place of the
 * store.
 */
import { getEnvVersion } from '@/foundation/buildValues';
import { fillNumber, fillSetting, fillText } from './fillText';

/**
 * "none" is 0 to show that falsy values become a question mark, and "money" holds signs that
 * String.replace would expand if it got them as a replacement string.
 */
const settings = {
  colorScheme: 'light',
  days: 14,
  none: 0,
  edition: { name: 'birkenfurt', title: 'Birkenfurt' },
  untitled: { name: 'hafen', title: '' },
  long: 'Fünfundzwanzig Buchstaben',
  money: '$& und $1',
};
/**
 * Has no username, which is how fillText recognises a reader who isn't logged in.
 */
const reader = { settings, deviceType: 'phone' };
const member = { ...reader, username: 'Wiebke', abos: [' Nord ', 'Süd'] };

// The long value has 25 characters. A phone allows 20, so 19 and the ellipsis remain; a tablet
// allows 80. The design is looked up by the whole filled text: "light" is found, "Design: light"
// isn't and gives an empty text.
it.each([
  ['the version', 'App %APPVERSION%, %APPVERSION%', reader, `App ${getEnvVersion()}, ${getEnvVersion()}`],
  ['the reader, uncut', 'Angemeldet als <user> und mit %days%', member, 'Angemeldet als Wiebke und mit %days%'],
  ['nobody', '<user>', reader, 'Ohne Konto'],
  ['the subscriptions', '<abo>', member, 'Nord,Süd'],
  ['no subscription', '(<abo>)', reader, '()'],
  ['a number', 'nach %days% Tagen', reader, 'nach 14 Tagen'],
  ['what is 0', '%none%', reader, '?'],
  ['what nobody has set', '%toString%', reader, '?'],
  ['the title of an object', '%edition%', reader, 'Birkenfurt'],
  ['its name without a title', '%untitled%', reader, 'hafen'],
  ['the design', '%colorScheme%', reader, 'Hell'],
  ['a design among other words', 'Design: %colorScheme%', reader, ''],
  ['a long value on a phone', '%long%', reader, 'Fünfundzwanzig Buch…'],
  ['a long value on a tablet', '%long%', { ...reader, deviceType: 'tablet' }, 'Fünfundzwanzig Buchstaben'],
  ['a value with signs of its own', '%money%', reader, '$& und $1'],
  [
    'a single percent sign',
    'Hundert % sind alles, was es zu lesen gibt',
    reader,
    'Hundert % sind alles, was es zu lesen gibt',
  ],
])('a row shows %s', (_case, text, facts, shown) => expect(fillText(text, 'Ohne Konto', facts)).toBe(shown));

// Only the first pair of percent signs is filled, so the second %days% stays.
it('choices name a setting, numbers themselves', () => {
  expect(fillSetting('%days% von %days%', settings)).toBe('14 von %days%');
  expect(fillNumber('%x% Seiten', 3)).toBe('3 Seiten');
  expect(fillNumber('%x% Seiten', 0)).toBe('? Seiten');
  expect(fillNumber('Seiten', 3)).toBe('Seiten');
});
