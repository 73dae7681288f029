/*
 * Connects the weather route with its view: configuration and weather come from the route's
 * parameters, useWeather renews the weather, and the result goes to WeatherDetails.
 */
import { useLayoutEffect } from 'react';
import type { WeatherCellConfig } from '@/config/formats/cells/weatherCell';
import { locale } from '@/foundation/texts/locale';
import { HeaderTitle } from '@/navigation/header/HeaderTitle';
import type { ScreenProps } from '@/navigation/routes';
import { useListingNavigationLabelColor, useListingNavigationLabelFontsize } from '@/ui/look/listingColors';
import { useWeather } from './useWeather';
import { WeatherDetails } from './WeatherDetails';
import type { WeatherFeed } from './weatherFeed';

/** The weather that a cell has loaded, with the days to come. */
export function WeatherScreen({ navigation, route: { params } }: ScreenProps<'WeatherScreen'>) {
  const color = useListingNavigationLabelColor();
  const fontSize = useListingNavigationLabelFontsize();
  const weatherConfig = (params.config.weatherConfig ?? {}) as WeatherCellConfig;
  // Weather handed over counts as today's, so useWeather asks again only once the day has changed.
  const weather = useWeather(weatherConfig.url, { weather: params.weatherData as WeatherFeed | undefined });

  // A layout effect sets the header before the screen is painted, so no other title flashes up
  // first.
  useLayoutEffect(() => {
    const title = locale('weather.weatherTitle');
    navigation.setOptions({ title, headerTitle: () => <HeaderTitle title={title} style={{ color, fontSize }} /> });
  }, [navigation, color, fontSize]);

  // False, for weather that can't be had, becomes undefined, the one empty value WeatherDetails
  // accepts.
  return <WeatherDetails weatherConfig={weatherConfig} weatherData={weather || undefined} />;
}
