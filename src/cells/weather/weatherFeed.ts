import { asList, type OneOrMany } from '@/backends/asList';
import { isElement } from '@/config/look/element';
import { feedPart, feedText } from '../feedText';

export type ForecastDay = {
  /** "YYYY-MM-DD". */
  date?: string;
  /** Degrees Celsius. */
  max?: number;
  min?: number;
  /** Names the day's picture. */
  code?: string;
  /** "07:15 AM". */
  sunrise?: string;
  sunset?: string;
};

/** The weather as a service has told it. */
export type WeatherFeed = {
  city?: string;
  temperature?: number;
  code?: string;
  /** The service's own picture; its name tells of the night and names the moving background. */
  iconUrl?: string;
  /** km/h. */
  windSpeed?: string;
  /** Degrees, 0 to 359. */
  windDirection?: number;
  /** In English letters, such as "ESE". */
  windPoint?: string;
  /** Today first. */
  days: ForecastDay[];
};

function feedNumber(element: unknown, ...path: string[]): number | undefined {
  const number = Number.parseFloat(feedText(element, ...path) ?? '');
  return Number.isNaN(number) ? undefined : number;
}

function readDay(day: unknown): ForecastDay {
  // Several hours are outside the format; the first speaks for the day.
  const [hour] = asList(feedPart(day, 'hourly') as OneOrMany<unknown> | undefined);
  return {
    date: feedText(day, 'date'),
    max: feedNumber(day, 'maxtempC'),
    min: feedNumber(day, 'mintempC'),
    code: feedText(hour, 'weatherCode'),
    sunrise: feedText(day, 'astronomy', 'sunrise'),
    sunset: feedText(day, 'astronomy', 'sunset'),
  };
}

/** Nothing for a document that tells of no weather. */
export function readWeatherFeed(content: unknown): WeatherFeed | undefined {
  const data = feedPart(content, 'data');
  if (!isElement(data)) return undefined;
  const current = feedPart(data, 'current_condition');
  return {
    city: feedText(data, 'request', 'query')?.split(',')[0],
    temperature: feedNumber(current, 'temp_C'),
    code: feedText(current, 'weatherCode'),
    iconUrl: feedText(current, 'weatherIconUrl'),
    windSpeed: feedText(current, 'windspeedKmph'),
    windDirection: feedNumber(current, 'winddirDegree'),
    windPoint: feedText(current, 'winddir16Point'),
    days: asList(feedPart(data, 'weather') as OneOrMany<unknown> | undefined).map(readDay),
  };
}
