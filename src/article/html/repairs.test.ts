/*
 * Tables of examples pin down the helpers that turn addresses and phone numbers in article HTML
 * into links, decide what a link opens and recognise special paragraphs. Each helper is called
 * directly with a short string. Where the expected text equals the input, the helper has to leave
 * it untouched.
 */
import { detectLinks } from './detectLinks';
import { fixEmailLinks } from './fixEmailLinks';
import { linkifyPhoneNumbers } from './linkifyPhoneNumbers';
import { readArticleLink } from './readArticleLink';
import { hasSpecialStyle } from './specialStyles';

// An address that already has `mailto:` isn't given a second one. A domain without a dot, a
// missing name before the `@` and an `@` within a web address don't count as mail.
test.each([
  ['info@paper.example', 'mailto:info@paper.example'],
  ['mailto:info@paper.example', 'mailto:info@paper.example'],
  ['info@paper', 'info@paper'],
  ['@paper.example', '@paper.example'],
  ['https://paper.example/@info', 'https://paper.example/@info'],
])('the link %s leads to %s', (address, expected) => {
  expect(fixEmailLinks(`<a href="${address}">x</a>`)).toBe(`<a href="${expected}">x</a>`);
});

/**
 * The blank before the text is part of the link that the helpers write.
 */
const linkOf = (address: string, text: string) => `<a href="${address}"> ${text}</a>`;
// The full stop after an address stays outside the link. `&quot;` ends an address, while `&amp;`
// belongs to it. Existing links and attribute values are left alone.
test.each([
  ['Mehr: www.paper.example.', `Mehr: ${linkOf('https://www.paper.example', 'www.paper.example')}.`],
  ['an info@paper.example', `an ${linkOf('mailto:info@paper.example', 'info@paper.example')}`],
  [
    '&quot;http://a.example/?b&amp;c&quot;',
    `&quot;${linkOf('http://a.example/?b&amp;c', 'http://a.example/?b&amp;c')}&quot;`,
  ],
  ['<a href="http://a.example">http://a.example</a>', '<a href="http://a.example">http://a.example</a>'],
  ['<img src="http://a.example">', '<img src="http://a.example">'],
])('finds addresses in %s', (html, expected) => {
  expect(detectLinks(html)).toBe(expected);
});

test('phone numbers become links', () => {
  expect(linkifyPhoneNumbers('Tel. 0221 123456, ab 9 Uhr')).toBe(
    'Tel. <a class="phonenumber" href="tel:0221123456"> 0221 123456</a>, ab 9 Uhr',
  );
  // Only the blanks are taken out of the number; plus sign, brackets and hyphen stay in the href.
  expect(linkifyPhoneNumbers('Ruf +49 (221) 123-456 an')).toContain('href="tel:+49(221)123-456"');
});

// Times, seasons, years, amounts, postcodes and account numbers look much alike, and text in links
// or attributes must stay as it is.
test.each([
  'von 10 - 12 Uhr',
  'von 10 - 12.30 Uhr',
  'Saison 2023/24 läuft',
  'von 1998 - 2004 war',
  'seit 2001 (1234567)',
  'etwa 1 000 000 Euro',
  'PLZ 12345 Ort',
  'IBAN 12 3456 7890 1234 5678 9012',
  '<a href="x">Ruf 0221 123456</a>',
  '<img alt="Ruf 0221 123456">',
])('no phone number: %s', (text) => {
  expect(linkifyPhoneNumbers(text)).toBe(text);
});

test.each([
  ['https://a.example/b', 'page', 'https://a.example/b'],
  ['www.a.example', 'page', 'http://www.a.example'],
  ['a.example:8080/b', 'page', 'http://a.example:8080/b'],
  ['tel:0221123456', 'system', 'tel:0221123456'],
  ['MAILTO:a@b.example', 'system', 'MAILTO:a@b.example'],
  ['sms:0221', 'system', 'sms:0221'],
])('%s opens a %s', (address, kind, url) => {
  expect(readArticleLink(address)).toEqual({ kind, url });
});

// Capitals, blanks or a line break within the scheme make no difference.
test.each(['', '#fuss', 'javascript:alert(1)', ' JAVA\nSCRIPT:alert(1)', 'data:text/html,x', 'file:///etc/hosts'])(
  '"%s" leads nowhere',
  (address) => {
    expect(readArticleLink(address)).toBeUndefined();
  },
);

test('special paragraphs are known by their class, videos by their tag', () => {
  const has = (html: string, name: string) => hasSpecialStyle(html, [{ name }]);
  expect(has('<p class="Infobox">a</p>', 'infobox')).toBe(true);
  // Only the class is put in lower case, so a style name with a capital can't match.
  expect(has('<p class="Infobox">a</p>', 'Infobox')).toBe(false);
  expect(has("<p class='infobox'>a</p>", 'infobox')).toBe(false);
  expect(has('<p>a</p><youtubevideo><iframe></iframe></youtubevideo>', 'youtubevideo')).toBe(true);
});
