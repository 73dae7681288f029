/*
 * Checks how printed addresses are sorted into web pages, links to other apps and refused ones.
 */
import { readLandingLink } from './landingLink';

test.each([
  ['http://shop.example', 'web', 'http://shop.example'],
  ['HTTPS://shop.example/a?to=x://y', 'web', 'HTTPS://shop.example/a?to=x://y'],
  [' shop.example/item ', 'web', 'http://shop.example/item'],
  ['shop.example/?next=app://open', 'web', 'http://shop.example/?next=app://open'],
  ['myapp://open/3', 'app', 'myapp://open/3'],
  ['mailto:laden@shop.example', 'app', 'mailto:laden@shop.example'],
  ['TEL:+49301234', 'app', 'TEL:+49301234'],
  ['shop.example:8080/a', 'web', 'http://shop.example:8080/a'],
])('%s leads to the %s at %s', (address, kind, url) => {
  expect(readLandingLink(address)).toEqual({ kind, url });
});

// Spaces, line breaks and control characters must not hide a forbidden scheme.
test.each([
  '',
  'javascript:alert(1)',
  ' JavaScript://%0aalert(1)',
  'java\nscript:alert(1)',
  '\u0001javascript:alert(1)',
  'data:text/html,<script>',
  'file:///sdcard/notes.txt',
  'content://contacts',
])('"%s" leads nowhere', (address) => {
  expect(readLandingLink(address)).toEqual({ kind: 'refused' });
});
