/*
 * Feeds `readUserAgent` shortened user agents and compares system and browser. Chrome has to win
 * over the 'Safari/' that its user agent also carries, and Safari's number comes from
 * 'Safari/605', not from 'Version/17.4'.
 */
import { readUserAgent } from './readUserAgent';

it.each([
  ['(Linux; Android 14; Pixel 8) AppleWebKit/537.36 Chrome/126.0.0.0 Mobile Safari/537.36', 'Android 14', 'Chrome 126'],
  ['(X11; Linux x86_64) AppleWebKit/537.36 Chrome/156.0.0.0 Safari/537.36', 'Linux', 'Chrome 156'],
  [
    '(Windows NT 10.0; Win64; x64) AppleWebKit/537.36 Chrome/126.0 Safari/537.36 Edg/126.0',
    'Windows 10.0',
    'Chrome 126',
  ],
  [
    '(Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 Version/17.4 Safari/605.1.15',
    'macOS 10.15.7',
    'Safari 605',
  ],
  ['(X11; CrOS x86_64 14541.0.0) AppleWebKit/537.36 Chrome/126.0.0.0 Safari/537.36', 'CrOS', 'Chrome 126'],
  ['(iPhone; CPU iPhone OS 17_4 like Mac OS X) AppleWebKit/605.1.15 Safari/604.1', 'iOS 17.4', 'Safari 604'],
  ['nothing known', 'Web', 'Browser'],
])('Mozilla/5.0 %s is %s with %s', (userAgent, system, browser) => {
  const read = readUserAgent(`Mozilla/5.0 ${userAgent}`);
  // The version may be empty, as for 'CrOS'; trimming removes the space left behind.
  expect(`${read.systemName} ${read.systemVersion}`.trim()).toBe(system);
  expect(read.browser).toBe(browser);
});
