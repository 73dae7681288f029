/*
 * Turns the publisher's configuration of a month into style objects for the parts of the picker.
 * Three small helpers read the text, the ground and the border under a configuration key and hand
 * over a fallback colour. The object that is returned combines them, and its inferred type is what
 * the picker's components take as their `look`.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { CalendarPicker } from '@/config/formats/cells/calendarPicker';
import { getBorderStyles } from '@/config/look/borders';
import { type ColorScheme, type CustomColors, getConfigBackgroundColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';

const CLEAR = 'rgba(0,0,0,0.0)';
const LINE = 'rgba(0,0,0,0.2)';
const GRAY = '#CCCCCC';

/** The look of a month as the publisher wants it. */
export function makeStylesFromConfig(customColors: CustomColors, picker: CalendarPicker, scheme: ColorScheme) {
  type Key = keyof CalendarPicker;
  const text = (key: Key, color?: string): TextStyle =>
    getTextElementStyles(customColors, picker[key], scheme, color ?? '#000');
  // Unless a key brings its own fallback the ground is transparent, so that whatever lies behind
  // shows through.
  const ground = (key: Key, color = CLEAR): ViewStyle => ({
    backgroundColor: getConfigBackgroundColor(customColors, picker[key], scheme, color),
  });
  const border = (key: Key): ViewStyle => getBorderStyles(customColors, picker[key], scheme, LINE);
  /** Without a colour of its own the day keeps the one that it has anyway. */
  const colorOf = (key: 'today' | 'selectedToday'): TextStyle => {
    // `text` hands over black as a fallback, so its colour is used only if the configuration
    // really names one.
    const { color } = text(key);
    return picker[key]?.color ? { color } : {};
  };

  const dayLabel = text('day');
  // Shared by the days inside a range and by today when it is selected; the latter adds its own
  // border.
  const inRange = ground('selectedToday', GRAY);
  // In the spreads the later part wins: a selected day starts from the text of a plain day and
  // overrides what `selectedDay` sets.
  return {
    dayLabel,
    selectedDayLabel: { ...dayLabel, ...text('selectedDay', '#000000') },
    availableDay: { ...border('day'), ...ground('day') },
    selectedDay: { ...border('day'), ...ground('selectedDay', '#5ce600') },
    today: ground('today', GRAY),
    todayLabel: colorOf('today'),
    selectedToday: { ...border('selectedToday'), ...inRange },
    selectedTodayLabel: colorOf('selectedToday'),
    disabledText: text('disabledDay', '#BBBBBB'),
    inRangeDay: inRange,
    dayLabels: text('weekdays'),
    dayLabelsWrapper: {
      ...getPaddingStyles(picker.weekdays),
      ...getMarginStyles(picker.weekdays),
      ...border('weekdays'),
      ...ground('weekdays'),
    },
    daysWrapper: { ...border('dayList'), ...ground('dayList') },
    monthHeaderMainText: text('monthHeader'),
    monthHeaderMainWrapper: getMarginStyles(picker.monthHeader),
    yearHeaderMainText: text('yearHeader'),
    yearHeaderMainWrapper: getMarginStyles(picker.yearHeader),
    monthText: text('monthYearSelection'),
  };
}
/**
 * Follows the object above by itself. `MonthPicker` puts together keys such as
 * `yearHeaderMainText` from parts, so a key renamed here has to change there too.
 */
export type PickerStyles = ReturnType<typeof makeStylesFromConfig>;
