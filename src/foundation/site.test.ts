/*
 * Pins down which addresses count as the same server and on which origins a wrapped script runs.
 */
import { isSameSite, onlyOnSite } from './site';

it.each([
  ['https://abo.de/konto?a=1', 'https://abo.de/start', true],
  ['https://abo.de/', 'http://abo.de/', true],
  ['http://abo.de/', 'https://abo.de/', false],
  ['https://abo.de:8443/', 'https://abo.de/', false],
  ['https://abo.de.evil.net/', 'https://abo.de/', false],
  ['https://abo.de@evil.net/', 'https://abo.de/', false],
  ['https://evil.net\\@abo.de/', 'https://abo.de/', false],
  ['java\nscript:alert(1)//abo.de', 'https://abo.de/', false],
  ['//abo.de', 'https://abo.de/', false],
])('%s belongs to %s: %s', (address, home, expected) => {
  expect(isSameSite(address, home)).toBe(expected);
});

it('runs scripts on its own site alone', () => {
  const runAt = (origin: string) => {
    const told: string[] = [];
    // `location` is a parameter of the built function, so each origin can be handed in. The script
    // ends in a line comment, which would swallow the wrapper's closing brace if that didn't stand
    // on its own line.
    new Function('location', 'told', onlyOnSite('told.push("secret"); // done', 'http://abo.de:8080/x'))(
      { origin },
      told,
    );
    return told.length;
  };
  expect(['http://abo.de:8080', 'https://abo.de', 'http://abo.de', 'https://ads.net', 'null'].map(runAt)).toEqual([
    1, 1, 0, 0, 0,
  ]);
});
