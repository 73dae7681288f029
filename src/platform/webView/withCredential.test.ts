import { withCredential } from './withCredential';

const credential = { username: 'ich', password: 'a@b:c/$&' };

it.each([
  ['https://abo.de/x', 'https://ich:a%40b%3Ac%2F%24%26@abo.de/x'],
  ['http://abo.de', 'http://ich:a%40b%3Ac%2F%24%26@abo.de'],
  ['https://andere@abo.de/', 'https://andere@abo.de/'],
  ['file:///documents/a.html', 'file:///documents/a.html'],
])('puts a login into %s', (address, expected) => {
  expect(withCredential(address, credential)).toBe(expected);
  expect(withCredential(address, undefined)).toBe(address);
});
