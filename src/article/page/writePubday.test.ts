/*
 * Pins down which of its three formats writePubday picks: the plain one, the one with a place, or
 * the day format that steps in where a bare day meets hours.
 */
import { writePubday } from './writePubday';

const formats = { pubDateFormat: 'DD.MM.YYYY', locationDateFormat: '%LOCATION%, DD.MM.', dateFormat: 'D.M.YY' };
/**
 * HH:mm sends a bare day to dateFormat, hence 5.3.24 below.
 */
const withTime = { ...formats, pubDateFormat: 'DD.MM., HH:mm', locationDateFormat: '%LOCATION%, DD.MM., HH:mm' };

test.each([
  ['2024-03-05', undefined, '05.03.2024'],
  ['2024-03-05', 'Dresden am Meer', 'Dresden am Meer, 05.03.'],
  ['2024-03-05T12:00:00', '', '05.03.2024'],
  [undefined, 'Dresden', ''],
])('%s in %s', (pubday, location, expected) => {
  expect(writePubday(pubday, location, formats)).toBe(expected);
});

test.each([
  ['2024-03-05T12:34:00', undefined, '05.03., 12:34'],
  ['2024-03-05', undefined, '5.3.24'],
  ['2024-03-05', 'Dresden', '5.3.24'],
])('no time is made up for %s in %s', (pubday, location, expected) => {
  expect(writePubday(pubday, location, withTime)).toBe(expected);
});
