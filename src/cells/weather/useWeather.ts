import { useState } from 'react';
import { useAskUntilAnswered } from '@/navigation/useAskUntilAnswered';
import { useAppDispatch } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useToday } from '@/ui/device/useToday';
import { loadWeather } from './loadWeather';
import type { WeatherFeed } from './weatherFeed';
import { findToday } from './weatherRules';

/** False when the weather can't be had. */
type Weather = WeatherFeed | false | undefined;

/**
 * The weather, loaded as soon as the network is there, and anew when the reader comes back on another day. `given` is
 * what another view has loaded already.
 */
export function useWeather(url: string | undefined, given?: { weather: Weather }): Weather {
  const dispatch = useAppDispatch();
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const today = useToday();
  const [{ weather, day }, setLoaded] = useState<{ weather: Weather; day?: string }>({
    weather: given?.weather,
    day: given && today,
  });
  const isDue = isOnline && day !== today;

  useAskUntilAnswered('load the weather', [isDue, today, url], async (isOver) => {
    if (!isDue) return true;
    const loaded = url ? await dispatch(loadWeather(url)) : false;
    if (isOver()) return true;
    // Shortly after midnight a service may still tell yesterday's: it is asked again the next time.
    const isOfToday = loaded && findToday(loaded.days, today) === 0;
    setLoaded((shown) => (loaded || !shown.weather ? { weather: loaded, day: isOfToday ? today : undefined } : shown));
    return loaded !== false || !url;
  });

  return weather;
}
