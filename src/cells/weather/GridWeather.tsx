/*
 * Shows the weather cell of the grid: an optional heading, and below it the current weather as one
 * large button to the forecast screen. What appears depends on three states of the weather: data,
 * false for none to be had, and undefined while nothing is known. Data already there stays visible
 * offline; the notice about the connection appears only while the state is undefined.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { GridError } from '@/grid/components/GridError';
import { useBoxLook } from '@/grid/components/useBoxLook';
import type { GridCellProps } from '@/grid/gridParts';
import type { AppNavigation } from '@/navigation/routes';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { HeaderView } from '@/ui/kit/HeaderView';
import { NoConnection } from '@/ui/kit/NoConnection';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useWeather } from './useWeather';
import { Weather } from './Weather';

/** Today's weather. A press shows the days to come. */
export function GridWeather({ config }: GridCellProps) {
  // The city goes into the heading through a function, so a "$" in its name is not taken for a
  // replacement pattern. Without weather the placeholder becomes empty.
  const { containerTitle, weatherConfig } = config;
  const navigation = useNavigation<AppNavigation>();
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const weather = useWeather(weatherConfig?.url);
  const look = useBoxLook(weatherConfig);

  // The comparison with false matters: undefined must leave the box empty, not show the error
  // while the answer is still on its way.
  const content = () => {
    if (weather) return <Weather config={weatherConfig ?? {}} weather={weather} />;
    return weather === false ? <GridError message={locale('weather.nodata')} /> : null;
  };
  // Takes the loaded weather along as a parameter. The button is disabled without data, so the
  // screen isn't opened with undefined or false.
  const openForecast = () => navigation.navigate('WeatherScreen', { config, weatherData: weather });
  return (
    <View style={styles.fill}>
      {containerTitle ? (
        <HeaderView
          titleConfig={containerTitle}
          modifyText={(text) => text.replace('%CITY%', () => (weather ? weather.city : undefined) ?? '')}
        />
      ) : null}
      <PressArea
        style={[styles.fill, containerTitle && styles.body]}
        disabled={!weather}
        accessibilityLabel={weather ? undefined : locale('weather.weatherTitle')}
        onPress={openForecast}
        {...buttonTestID('weather')}
      >
        {isOnline || weather !== undefined ? <View style={[styles.fill, look]}>{content()}</View> : <NoConnection />}
      </PressArea>
    </View>
  );
}

/**
 * The gap above the body is used only when there is a heading.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, body: { marginTop: 5 } });
