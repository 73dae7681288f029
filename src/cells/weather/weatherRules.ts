import { dayjs } from '@/foundation/dayjs';
import type { ForecastDay, WeatherFeed } from './weatherFeed';

/** A day in the app's language; without a format as the feed has it. */
export const writeDay = (date: string | undefined, format: string | undefined): string =>
  date && format ? dayjs(date, 'YYYY-MM-DD').format(format) : (date ?? '');

/** Today's place in a forecast: the first, unless it is yesterday's. */
export const findToday = (days: ForecastDay[], today: string): number =>
  Math.max(
    0,
    days.findIndex(({ date }) => date === today),
  );

export const writeDegrees = (degrees: number | undefined, unit = '°C'): string =>
  degrees === undefined ? '' : `${degrees} ${unit}`;

/** Publishers keep a picture for each kind of weather beside their configuration. */
export const weatherPicture = (code: string | undefined): string | undefined =>
  code && `weather/${encodeURIComponent(code)}.png`;

/** The moving background, which has the name of the service's own picture. */
export function weatherBackground({ iconUrl }: WeatherFeed): string | undefined {
  const name = iconUrl?.slice(iconUrl.lastIndexOf('/') + 1, -4);
  return name && `weatherAnimated/${encodeURIComponent(name)}.gif`;
}

export const isNight = ({ iconUrl }: WeatherFeed): boolean => (iconUrl?.indexOf('_night') ?? -1) > 0;

/** From "06:45 PM" to "18:45". */
export function toDayTime(time: string | undefined): string {
  const [clock = '', suffix] = time?.split(' ') ?? [];
  const [hour = '', minute] = clock.split(':');
  if (minute === undefined) return '';
  const morning = hour === '12' ? '00' : hour;
  return `${suffix === 'PM' ? Number(morning) + 12 : morning}:${minute}`;
}

/** Where an arrow points that goes with the wind, in degrees; the feed says where the wind comes from. */
export const windRotation = (direction: number): number => (direction < 180 ? direction + 180 : direction - 180);

/** East is "Ost". */
export const writeWindPoint = (point: string | undefined): string => point?.replaceAll('E', 'O') ?? '';

export type Scale = { low: number; high: number };

/** From the lowest to the highest temperature, with 0 °C always on it. */
export const getScale = (days: ForecastDay[]): Scale => ({
  low: Math.min(0, ...days.map(({ min = 0 }) => min)),
  high: Math.max(0, ...days.map(({ max = 0 }) => max)),
});

/** The part of a bar that a day's temperatures take up. */
export function getRange({ min = 0, max = 0 }: ForecastDay, { low, high }: Scale, width: number) {
  const degree = high > low ? width / (high - low) : 0;
  return { left: (min - low) * degree, width: (max - min) * degree };
}

/** The edge of the picture in a day's row, which has a margin above and below. */
export const getPictureSize = (rowHeight: number | undefined, margin: number, factor: number): number =>
  (rowHeight || 50 - 2 * margin) * factor;
