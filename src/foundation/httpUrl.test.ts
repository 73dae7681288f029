import { urlParameterSeparator, validateHttpUrl } from './httpUrl';

test.each([
  'https://www.example.org:8080/path/to?a=1&b=2#part',
  '//example.org',
  'HTTP://user:secret@example.org?x',
  'https://münchen.example.de/a@b',
  'http://8.8.8.8/',
])('accepts %s', (url) => {
  expect(validateHttpUrl(url)).toBe(true);
});

test.each([
  undefined,
  '',
  'example.org',
  'https://localhost',
  'http://192.168.1.10',
  'http://10.0.0.1/',
  'http://172.20.1.1',
  'http://10.0.0.1/@example.org',
  'https://example.org:1',
  'https://-example.org',
  'https://example.o1',
  'https://example.org/with blank',
  'javascript://example.org',
])('refuses %s', (url) => {
  expect(validateHttpUrl(url)).toBe(false);
});

test('a long text is checked at once', () => {
  const started = performance.now();
  for (const text of ['a'.repeat(100_000), 'a-'.repeat(50_000), 'a.'.repeat(50_000), 'a@'.repeat(50_000)]) {
    expect(validateHttpUrl(`https://${text}!`)).toBe(false);
  }
  expect(performance.now() - started).toBeLessThan(500);
});

test('appends parameters', () => {
  expect(['/a', '/a?b=1'].map(urlParameterSeparator)).toEqual(['?', '&']);
});
