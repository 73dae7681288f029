/*
 * Draws the weather screen in layers: a background picture, then headings, an area with wind and
 * sun, and the forecast. Without weather only the coloured ground is drawn, and the content also
 * waits for the measured size, which decides between one row and two and sets the scale factor.
 * One styling object, made from night or day and that factor, is handed to the wind and the
 * forecast, so all parts agree on colours and sizes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGlobalUrl } from '@/config/accessors/globalUrl';
import type { WeatherCellConfig } from '@/config/formats/cells/weatherCell';
import { getBorderStyles } from '@/config/look/borders';
import { getConfigBackgroundColor } from '@/config/look/colors';
import { Picture } from '@/platform/picture';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { screenTestID } from '@/ui/kit/testIds';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { Forecast } from './Forecast';
import { marginOf, type SkyStyles, useSkyStyles } from './useSkyStyles';
import type { WeatherFeed } from './weatherFeed';
import {
  isNight,
  toDayTime,
  weatherBackground,
  windRotation,
  writeDay,
  writeDegrees,
  writeWindPoint,
} from './weatherRules';

type Props = { weatherConfig: WeatherCellConfig; weatherData: WeatherFeed | undefined };

/** From this width on, wind and sun stand side by side. */
const WIDE = 700;
const LARGE = 500;

/** The weather before a moving sky. */
export function WeatherDetails({ weatherConfig, weatherData: weather }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // The outer View carries the measuring props and is rendered even without weather, so the size
  // can be known before the weather arrives.
  const { size, measured } = useMeasuredSize();
  const { bottom } = useSafeAreaInsets();
  // The name comes from the service's icon: one ending in "clear_night.png" leads to
  // "weatherAnimated/clear_night.gif".
  const background = useGlobalUrl(weather && weatherBackground(weather));
  const { details, backgroundColor: ground, dateFormat } = weatherConfig;
  const { title, content } = details ?? {};
  // Both sides must exceed LARGE. A window of 800 by 400 therefore keeps the factor 1, though it
  // is wide enough to put wind and sun in one row.
  const isLarge = size !== undefined && size.width > LARGE && size.height > LARGE;
  // A tabletSizeFactor of 0 counts as unset and gives 1.5; on smaller windows the configured
  // factor has no effect.
  const factor = isLarge ? content?.tabletSizeFactor || 1.5 : 1;
  const styling = useSkyStyles(weather !== undefined && isNight(weather), factor);
  // The ground is only tested here; the lookup takes the whole weather configuration, not the
  // colour itself.
  const backgroundColor = ground ? getConfigBackgroundColor(customColors, weatherConfig, scheme) : 'transparent';

  // The text size grows with the factor inside textOf, while this vertical margin stays as
  // configured, or 5.
  const heading = (text: string, element: { margin?: unknown } | undefined) => (
    <Text style={[styling.textOf(element), { marginVertical: marginOf(element, 'vertical', 5) }]}>{text}</Text>
  );
  // The order matters: the background fills the screen and comes first, so the content is painted
  // over it. An empty list of days is allowed for: date and sun times then turn into empty texts.
  return (
    <View {...measured} style={[styles.fill, { backgroundColor }]} {...screenTestID('weather')}>
      {weather ? (
        <Picture source={background} contentFit="cover" style={StyleSheet.absoluteFill} accessibilityLabel="" />
      ) : null}
      {weather && size ? (
        <View style={[styles.fill, { paddingBottom: bottom }]}>
          <View style={styles.title}>
            {heading(weather.city ?? '<not found>', title)}
            {heading(writeDay(weather.days[0]?.date, dateFormat), title)}
            {heading(writeDegrees(weather.temperature), content?.curTemp)}
          </View>
          <View
            style={[
              {
                backgroundColor: styling.groundOf(content?.infoArea),
                opacity: content?.infoArea?.opacity || 0.5,
                marginHorizontal: marginOf(content?.infoArea, 'horizontal', 10) * factor,
                marginBottom: 10 * factor,
              },
              getBorderStyles(customColors, content?.infoArea, scheme),
              size.width >= WIDE && styles.oneRow,
            ]}
          >
            <Wind
              config={content?.wind}
              weather={weather}
              factor={factor}
              styling={styling}
              isBelow={size.width < WIDE}
            />
            <View style={styles.row}>
              {(['sunrise', 'sunset'] as const).map((event) => (
                <View
                  key={event}
                  style={[styles.fact, { marginVertical: marginOf(content?.[event], 'vertical', 10), flex: 1 }]}
                >
                  {content?.[event]?.iconname ? (
                    <IconViewConfig
                      name={content[event].iconname}
                      size={styling.sizeOf(content[event], 'fontSize', 20)}
                      color={styling.colorOf(content[event], 'gray', 'gray')}
                    />
                  ) : null}
                  <Text style={windText(content?.wind, styling, factor)}>{toDayTime(weather.days[0]?.[event])}</Text>
                </View>
              ))}
            </View>
          </View>
          <Forecast config={weatherConfig} days={weather.days} factor={factor} styling={styling} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * Unwraps the optional levels above the wind only. The wind's own entry may still be undefined, so
 * its users have to cope with that.
 */
type WindConfig = NonNullable<NonNullable<WeatherCellConfig['details']>['content']>['wind'];

/**
 * Shared by the wind and the sun times, which makes both look alike. The left margin is scaled
 * here: 10 becomes 15 at a factor of 1.5.
 */
const windText = (config: WindConfig, styling: SkyStyles, factor: number) => [
  styling.textOf(config),
  { marginLeft: marginOf(config, 'left', 10) * factor },
];

type WindProps = { config: WindConfig; weather: WeatherFeed; factor: number; styling: SkyStyles; isBelow: boolean };

/**
 * Lays out icon, speed, arrow and compass point in a row. A missing speed leaves an empty text,
 * whereas a missing direction drops the arrow altogether. The direction is compared with undefined
 * because 0, wind from the north, is a valid value; it turns the arrow by 180 degrees, so that it
 * points down.
 */
function Wind({ config, weather, factor, styling, isBelow }: WindProps) {
  const { windSpeed, windDirection, windPoint } = weather;
  // sizeOf has applied the factor already, so 20 arrives as 30 at a factor of 1.5 and must not be
  // multiplied again.
  const size = styling.sizeOf(config, 'fontSize', 20);
  const color = styling.colorOf(config, 'gray', 'gray');
  const margin = marginOf(config, 'left', 10);
  const text = windText(config, styling, factor);
  return (
    <View
      style={[
        styles.fact,
        { marginVertical: marginOf(config, 'vertical', 10) },
        isBelow ? styles.below : styles.beside,
      ]}
    >
      {config?.iconname ? <IconViewConfig name={config.iconname} size={size} color={color} /> : null}
      <View style={{ marginHorizontal: margin }}>
        <Text style={text}>{windSpeed ? `${windSpeed} km/h` : ''}</Text>
      </View>
      {windDirection === undefined ? null : (
        <View style={{ transform: [{ rotate: `${windRotation(windDirection)}deg` }] }}>
          <IconViewConfig name="arrow-up" size={size} color={color} />
        </View>
      )}
      <View style={{ marginRight: margin }}>
        <Text style={text}>{writeWindPoint(windPoint)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  oneRow: { flexDirection: 'row' },
  row: { flexDirection: 'row', flexGrow: 1 },
  title: { margin: 10, zIndex: 1 },
  fact: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  below: { marginTop: 10 },
  beside: { flex: 1 },
});
