/*
 * Draws the forecast as a box with a heading and a scrolling list, one row for each day. The box
 * works out what concerns all days together, the temperature scale and which row is today, and
 * hands both to the rows. Each row then places its own coloured range on a track whose width it
 * has to measure first. Sizes and colours come from the configuration through the shared styling,
 * with defaults where nothing is set.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { WeatherCellConfig } from '@/config/formats/cells/weatherCell';
import { getBorderStyles } from '@/config/look/borders';
import { locale } from '@/foundation/texts/locale';
import { useToday } from '@/ui/device/useToday';
import { FittedText } from '@/ui/kit/FittedText';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { marginOf, type SkyStyles } from './useSkyStyles';
import { WeatherPicture } from './WeatherPicture';
import type { ForecastDay } from './weatherFeed';
import { findToday, getPictureSize, getRange, getScale, type Scale, writeDay, writeDegrees } from './weatherRules';

type Props = { config: WeatherCellConfig; days: ForecastDay[]; factor: number; styling: SkyStyles };

/** The days to come, each with a bar of its temperatures. */
export function Forecast({ config, days, factor, styling }: Props) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // Without a forecast section both are undefined, and the defaults apply: an opacity of 0.5 and
  // side margins of 10 times the factor. An opacity of 0 counts as not set.
  const { view, title } = config.details?.forecast ?? {};
  // One scale for all days, so that the bars can be compared from row to row. A scale for each row
  // would make a cold day look like a warm one.
  const scale = getScale(days);
  // A position in the list, not a date: the row whose index equals it says "Heute" instead of its
  // weekday.
  const today = findToday(days, useToday());
  return (
    <View
      style={[
        styles.box,
        {
          backgroundColor: styling.groundOf(view),
          opacity: view?.opacity || 0.5,
          marginHorizontal: marginOf(view, 'horizontal', 10) * factor,
        },
        getBorderStyles(customColors, view, scheme),
      ]}
    >
      <View
        style={[
          styles.heading,
          { marginLeft: marginOf(title, 'left', 10), borderBottomColor: styling.colorOf(title, 'black', 'black') },
        ]}
      >
        <Text style={[styling.textOf(title), styles.title]}>
          {locale('weather.forecastTitle').replaceAll('%DAYS%', String(days.length))}
        </Text>
      </View>
      <ScrollView overScrollMode="never" showsVerticalScrollIndicator={false}>
        {days.map((day, index) => (
          <DayRow
            key={day.date ?? index}
            config={config}
            day={day}
            isToday={index === today}
            isLast={index === days.length - 1}
            scale={scale}
            factor={factor}
            styling={styling}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The rows get everything the box got except the list itself; isLast only leaves out the dividing
 * line below the final row.
 */
type RowProps = Omit<Props, 'days'> & { day: ForecastDay; isToday: boolean; isLast: boolean; scale: Scale };

function DayRow({ config, day, isToday, isLast, scale, factor, styling }: RowProps) {
  // The title's settings are needed here too: its colour paints the track of the bar, as it does
  // the line under the heading.
  const { element, title } = config.details?.forecast ?? {};
  // The width of the track is known only after layout. Until then the row shows the bare track,
  // because the range can't be placed without it.
  const { size, measured } = useMeasuredSize(false);
  // Used twice, around the weather picture and in working out its size. Both must get the same
  // value, or the picture no longer suits the height of the row.
  const margin = marginOf(element, 'vertical', 5) * factor;
  // Shared by the track and the range on it, so both have the same height and equally rounded
  // ends. Without a configured height the radius is 4 / 2 = 2.
  const bar = {
    height: styling.sizeOf(element, 'rangeHeight', 4),
    borderRadius: (element?.rangeHeight || 4) / 2,
  };
  const text = styling.textOf(element);
  const right = { textAlign: 'right' } as const;
  return (
    <View
      style={[
        styles.row,
        { height: styling.sizeOf(element, 'height', 50), marginHorizontal: 10 * factor },
        !isLast && { borderBottomWidth: 0.5, borderBottomColor: styling.colorOf(element, 'black', 'black') },
      ]}
    >
      <FittedText isFitted style={[styles.narrow, text]}>
        {isToday ? 'Heute' : writeDay(day.date, config.dateFormat && (element?.weekdayFormat || 'dd'))}
      </FittedText>
      <View style={[styles.icon, { marginVertical: margin }]}>
        <WeatherPicture code={day.code} size={getPictureSize(element?.height, margin, factor)} />
      </View>
      <FittedText isFitted style={[styles.narrow, text, right, styles.minimum]}>
        {writeDegrees(day.min)}
      </FittedText>
      <View {...measured} style={styles.bar}>
        <View style={[bar, { backgroundColor: styling.colorOf(title, 'black', 'black') }]}>
          {size ? (
            <View
              style={[
                styles.range,
                bar,
                getRange(day, scale, size.width),
                { backgroundColor: element?.dayRangeColor || 'green' },
              ]}
            />
          ) : null}
        </View>
      </View>
      <FittedText isFitted style={[styles.narrow, text, right]}>
        {writeDegrees(day.max)}
      </FittedText>
    </View>
  );
}

/**
 * The widths are shares: three narrow texts of 12, the picture with 17 and the bar with 32 make
 * 85, so the bar gets 32 / 85 of the free width, about 38 percent. The box may shrink, which keeps
 * a long list scrolling inside it. The range lies absolutely on its track and so doesn't add to
 * its height.
 */
const styles = StyleSheet.create({
  box: { flexShrink: 1, marginBottom: 10 },
  heading: { marginRight: 10, borderBottomWidth: 0.5 },
  title: { margin: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  narrow: { flex: 12 },
  minimum: { marginRight: 10 },
  icon: { flex: 17, alignItems: 'center' },
  bar: { flex: 32 },
  range: { position: 'absolute', top: 0 },
});
