/*
 * Draws the current weather to fit whatever room its cell has. The outer view is measured, and
 * from its size follow the picture of the sky and the small icons beside the day's extremes. Until
 * the size is known these are drawn with size 0, while the texts appear at once. The current
 * temperature and the extremes come from different places: one from the feed itself, the others
 * from its first day.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { WeatherCellConfig } from '@/config/formats/cells/weatherCell';
import { getConfigColor } from '@/config/look/colors';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { useMeasuredSize } from '@/ui/kit/useMeasuredSize';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { marginOf } from './useSkyStyles';
import { WeatherPicture } from './WeatherPicture';
import type { WeatherFeed } from './weatherFeed';
import { writeDay, writeDegrees } from './weatherRules';

type TextConfig = Pick<TextStyle, 'fontWeight' | 'textAlign' | 'fontStyle'> & { fontSize?: number; color?: unknown };

/** Today in a cell: the date, the sky, how warm it is and gets. */
export function Weather({ config, weather }: { config: WeatherCellConfig; weather: WeatherFeed }) {
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { size, measured } = useMeasuredSize();
  const { title, content } = config.grid ?? {};
  // Undefined for an empty list of days, which is why the date and the extremes are read with care
  // below.
  const [today] = weather.days;
  // What the title and 30 for the spacing leave over: a cell 150 high with a title of 16 gives
  // 104.
  const height = size ? size.height - (title?.fontSize || 16) - 30 : 0;
  // The picture is square, so the smaller side decides: 104 in a cell 200 wide. A cell only 40
  // high would give 40 - 16 - 30 = -6, which is raised to 0.
  const iconSize = Math.max(Math.min(height, size?.width ?? 0), 0);

  const colorOf = (element: unknown) => getConfigColor(customColors, element, scheme, 'gray');
  // The caller's size is only a fallback; a configured one wins unless it is 0.
  const textStyle = (element: TextConfig | undefined, fontSize: number): TextStyle => ({
    color: colorOf(element),
    fontSize: element?.fontSize || fontSize,
    fontWeight: element?.fontWeight || 'bold',
    fontStyle: element?.fontStyle,
    textAlign: element?.textAlign || 'center',
  });
  // Leaving out either section hides its temperatures, but the column keeps its left margin, so
  // the picture doesn't move to the middle.
  const { curTemp, minMaxTemp } = content ?? {};
  // Used for the maximum and the minimum. The icon is a sixth of the free height, so 104 gives
  // about 17, and like the picture it can't become negative.
  const extreme = (degrees: number | undefined, icon: string | undefined) => (
    <View style={styles.extreme}>
      {icon ? <IconViewConfig name={icon} size={Math.max(height / 6, 0)} color={colorOf(minMaxTemp)} /> : null}
      <Text style={[styles.degrees, textStyle(minMaxTemp, 14)]}>{writeDegrees(degrees)}</Text>
    </View>
  );
  return (
    <View {...measured} style={styles.fill}>
      <Text style={[textStyle(title, 16), { marginVertical: marginOf(title, 'vertical', 10) }]}>
        {writeDay(today?.date, config.dateFormat)}
      </Text>
      <View style={[styles.row, { justifyContent: (content?.justifyContent as 'center') || 'center' }]}>
        <WeatherPicture code={weather.code} size={iconSize} />
        <View style={[styles.column, { marginLeft: marginOf(curTemp, 'left', 25) }]}>
          {curTemp ? (
            <Text style={[styles.current, textStyle(curTemp, 24)]}>{writeDegrees(weather.temperature)}</Text>
          ) : null}
        </View>
        <View style={[styles.column, { marginLeft: marginOf(minMaxTemp, 'left', 30) }]}>
          {minMaxTemp ? (
            <>
              {extreme(today?.max, minMaxTemp.iconnameUp)}
              {extreme(today?.min, minMaxTemp.iconnameDown)}
            </>
          ) : null}
        </View>
      </View>
    </View>
  );
}

/**
 * The row takes the height left by the title and cuts off what doesn't fit, so large fonts can't
 * spill out of the cell.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', marginBottom: 10, overflow: 'hidden' },
  column: { justifyContent: 'center' },
  current: { marginVertical: 5 },
  extreme: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginVertical: 5 },
  degrees: { marginLeft: 8 },
});
