import { writePubday } from './writePubday';

const formats = { pubDateFormat: 'DD.MM.YYYY', locationDateFormat: '%LOCATION%, DD.MM.' };

test.each([
  ['2024-03-05', undefined, '05.03.2024'],
  ['2024-03-05', 'Dresden am Meer', 'Dresden am Meer, 05.03.'],
  ['2024-03-05T12:00:00', '', '05.03.2024'],
  [undefined, 'Dresden', ''],
])('%s in %s', (pubday, location, expected) => {
  expect(writePubday(pubday, location, formats)).toBe(expected);
});
