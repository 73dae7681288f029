/*
 * Writes a weather report as XML from nothing but the date and the hour, so that a day has the
 * same weather however often it is asked for. The current conditions and the forecasts draw on the
 * same two functions of the day, which keeps them in agreement for today. Within a day only the
 * hour in Berlin makes a difference, as it picks the icon for day or night.
 */
import { addDays, type Clock } from '../../clock';
import { escapeXml } from '../../http/escapeXml';
import { type SkyCode, skies, skyCodes } from './skies';

/**
 * Both hours are printed behind a fixed 0, sunset after taking off 12, so sunrise must stay below
 * 10 and sunset between 13 and 21.
 */
const SUNRISE = 8;
const SUNSET = 17;
const points = ['N', 'NE', 'E', 'SE', 'S', 'SW', 'W', 'NW'];

/**
 * The day of the month picks the code: the 14th gives 14 % 4 = 2, the third code, 122.
 */
const skyOf = (day: string): SkyCode => skyCodes[Number(day.slice(-2)) % skyCodes.length] ?? 113;
/** Mild in summer, cold in winter, and never the same two days running. */
const warmthOf = (day: string) =>
  Math.round(10 - 9 * Math.cos((2 * Math.PI * (Number(day.slice(5, 7)) - 1)) / 12)) + (Number(day.slice(-2)) % 5);

const element = (name: string, value: string | number) => `<${name}>${escapeXml(String(value))}</${name}>`;

function forecast(day: string): string {
  // For 13 July the season gives 19 and the day adds 3, so warmth is 22, the high 25 and the low
  // 18.
  const warmth = warmthOf(day);
  return [
    '<weather>',
    element('date', day),
    element('maxtempC', warmth + 3),
    element('mintempC', warmth - 4),
    `<astronomy>${element('sunrise', `0${SUNRISE}:12 AM`)}${element('sunset', `0${SUNSET - 12}:04 PM`)}</astronomy>`,
    `<hourly>${element('weatherCode', skyOf(day))}</hourly>`,
    '</weather>',
  ].join('');
}

/**
 * German time may carry a word after the hour, so only the two digits are read.
 */
const hourInBerlin = (now: Date) =>
  Number(now.toLocaleTimeString('de-DE', { hour: '2-digit', hour12: false, timeZone: 'Europe/Berlin' }).slice(0, 2));

/** What an outside weather service would tell of a town. */
export function weatherFeed(town: string, clock: Clock, origin: string, days: number): string {
  const today = clock.today();
  const hour = hourInBerlin(clock.now());
  // Night lasts from 17:00 until just before 6:00.
  const isNight = hour < SUNRISE - 2 || hour >= SUNSET;
  const code = skyOf(today);
  // Steps of 45 degrees keep `direction / 45` a whole index into the eight points: the 10th gives
  // 450 % 360 = 90, which is E.
  const direction = (Number(today.slice(-2)) * 45) % 360;
  return [
    `<data><request>${element('query', `${town}, Deutschland`)}</request>`,
    '<current_condition>',
    element('temp_C', warmthOf(today)),
    element('weatherCode', code),
    element('weatherIconUrl', `${origin}/config/weather/${skies[code].name}${isNight ? '_night' : ''}.png`),
    element('windspeedKmph', 8 + (Number(today.slice(-2)) % 20)),
    element('winddirDegree', direction),
    element('winddir16Point', points[direction / 45] ?? 'N'),
    '</current_condition>',
    ...Array.from({ length: days }, (_, ahead) => forecast(addDays(today, ahead))),
    '</data>',
  ].join('\n');
}
