import { applog } from '@/foundation/log/applog';
import type { AppThunk } from '@/store/types';
import { fetchFeed } from '../fetchFeed';
import { readWeatherFeed, type WeatherFeed } from './weatherFeed';

const log = applog.extend('weather');

/** The weather, from the device when the service can't be asked; false when there is none. */
export const loadWeather =
  (url: string): AppThunk<Promise<WeatherFeed | false>> =>
  async (dispatch) => {
    const { status, content, message } = await dispatch(fetchFeed(url, { online: true }));
    const feed = status === 'failed' ? undefined : readWeatherFeed(content);
    if (!feed) log.error(`An error occured during reading from ${url}: ${message ?? 'no weather'}`);
    return feed ?? false;
  };
