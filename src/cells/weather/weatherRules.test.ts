/*
 * Checks the path from a feed's XML to the values on screen: reading, names of pictures, times,
 * the scale of the bars and the places in the drawer. The expected numbers are exact, so a change
 * to a margin or a limit in the rules shows up here.
 */
import { parseXml } from '@/foundation/parseXml';
import { isCompact, placeDays } from './drawerLayout';
import { readWeatherFeed } from './weatherFeed';
import {
  findToday,
  getPictureSize,
  getRange,
  getScale,
  isNight,
  toDayTime,
  weatherBackground,
  windRotation,
  writeDay,
  writeWindPoint,
} from './weatherRules';

test('a feed is read, with a single day too', () => {
  // A single weather element must still become a list of one. The city ends at the first comma,
  // and the code stays text, which keeps its leading zero.
  const feed = readWeatherFeed(
    parseXml(`<data><request><query>M&#252;hlheim, Germany</query></request>
      <current_condition><temp_C>-2</temp_C><weatherCode>0113</weatherCode>
      <weatherIconUrl>https://x.example/clear_night.png</weatherIconUrl></current_condition>
      <weather><date>2027-01-15</date><maxtempC>3</maxtempC><mintempC>-4</mintempC>
      <hourly><weatherCode>116</weatherCode></hourly></weather></data>`),
  );
  expect(feed).toMatchObject({ city: 'Mühlheim', temperature: -2, code: '0113' });
  expect(feed?.days).toMatchObject([{ date: '2027-01-15', max: 3, min: -4, code: '116' }]);
  expect(feed && [isNight(feed), weatherBackground(feed)]).toEqual([true, 'weatherAnimated/clear_night.gif']);
  // Input without weather data gives undefined and doesn't throw.
  expect(['<data/>', '<html><body/></html>', 'no XML'].map((text) => readWeatherFeed(parseXml(text)))).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

// Twelve is the special case: 12 AM becomes 00, and 12 PM becomes 0 + 12.
test.each([
  ['07:15 AM', '07:15'],
  ['12:05 AM', '00:05'],
  ['12:30 PM', '12:30'],
  ['06:45 PM', '18:45'],
  [undefined, ''],
  ['No sunrise', ''],
])('the time %s is %s', (time, expected) => expect(toDayTime(time)).toBe(expected));

test('bars share a scale that holds 0 °C', () => {
  const bars = (...days: [number, number][]) => {
    const forecast = days.map(([min, max]) => ({ min, max }));
    return forecast.map((day) => Object.values(getRange(day, getScale(forecast), 140)));
  };
  // The scale runs from -2 to 12, so 140 spread over 14 degrees makes 10 for each. The day from 1
  // to 8 starts at (1 + 2) * 10 = 30.
  expect(bars([-2, 5], [1, 8], [3, 12])).toEqual([
    [0, 70],
    [30, 70],
    [50, 90],
  ]);
  // Here the scale starts at 0 and not at 10: 140 / 25 = 5.6 for each degree, and 10 degrees make
  // 56.
  expect(bars([10, 20], [12, 25])[0]).toEqual([56, 56]);
  // A scale without extent gives empty bars instead of a division by zero.
  expect(bars([0, 0])).toEqual([[0, 0]]);
});

test('pictures fit into the rows of a large screen', () => {
  // Without a row height, (50 - 2 * 7.5) * 1.5 = 52.5; a given height is scaled without taking off
  // the margin.
  expect([getPictureSize(undefined, 7.5, 1.5), getPictureSize(60, 7.5, 1.5)]).toEqual([52.5, 90]);
});

test('wind and dates are written for the reader', () => {
  expect([90, 270, 180].map(windRotation)).toEqual([270, 90, 0]);
  expect(['ESE', 'ENE', 'N'].map(writeWindPoint)).toEqual(['OSO', 'ONO', 'N']);
  expect([writeDay('2027-01-15', 'D.M.'), writeDay('2027-01-15', undefined)]).toEqual(['15.1.', '2027-01-15']);
});

test.each([
  ['2027-01-15', 0],
  ['2027-01-16', 1],
  ['2027-03-01', 0],
])('on %s the forecast has today in row %d', (today, row) => {
  // A day that isn't in the list is clamped from -1 to the first row.
  expect(findToday([{ date: '2027-01-15' }, { date: '2027-01-16' }], today)).toBe(row);
});

test('three days share the width of a phone, and only phones write narrow ones differently', () => {
  const days = placeDays(3, { width: 400, height: 182 }, 16, 50);
  // Each place is (400 - 4 * 16) / 3 = 112 wide, and the next starts 128 further on.
  expect(days.map(({ x }) => x)).toEqual([1, 129, 257]);
  expect(days[0]).toMatchObject({ width: 112, height: 92 });
  // The limit itself, 150, is no longer compact.
  expect([isCompact(true, 112), isCompact(true, 150), isCompact(false, 112)]).toEqual([true, false, false]);
});
