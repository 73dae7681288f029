/*
 * Dresses MonthPicker in the configured colors, insets and icons, and turns its events into the
 * callbacks of the props. The look comes from the configuration or, where that is unset, from the
 * plain calendar and picker. The list of days becomes a lookup that the picker consults through
 * `markDay`, for what is disabled and for the dot. The component holds no choice of its own: the
 * selected day or range comes in through the props, and a new one goes out through the callbacks.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { RangeCalendar } from '@/config/formats/cells/filterCalendar';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getBoxStyles } from '@/config/look/boxes';
import { getConfigColor } from '@/config/look/colors';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { useToday } from '@/ui/device/useToday';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { latestDay } from './calendarDays';
import type { CalendarDayEntry, DayAccess } from './dayEntry';
import type { DayRange } from './picker/dayRange';
import { MonthPicker } from './picker/MonthPicker';
import { makeStylesFromConfig } from './picker/makeStylesFromConfig';
import { plainCalendar, plainPicker } from './plainCalendar';

/**
 * A state that is left out gets no visible dot.
 */
export type DotColors = { [Access in DayAccess]?: string };

type Props = {
  config: RangeCalendar | undefined;
  /** The days that can be chosen and their states. Without it all can be, until tomorrow. */
  publicationDayList?: CalendarDayEntry[];
  dotColors?: DotColors;
  isLoading?: boolean;
  activityColor?: string;
  mindate: string | undefined;
  selectedDate?: string;
  /**
   * Goes before `selectedDate`, both for the day that the picker opens with and for what it marks.
   */
  selectedRange?: DayRange;
  onMonthChange?: (month: string) => void;
  /** `isLong`: the reader has kept pressing. */
  onSelectedDateChange?: (day: string, isLong?: boolean) => void;
  /** The first end of a range is chosen. */
  onRangeBegin?: (day: string) => void;
  /** Called once both ends are chosen. */
  onSelectedRangeChange?: (startDate: string, endDate: string) => void;
};

/** Wider windows have room for larger insets. */
const WIDE = 550;

/** A month in the publisher's look. It chooses a day, or with `onSelectedRangeChange` a range of days. */
export function MonthView(props: Props) {
  const { publicationDayList, dotColors, selectedDate, selectedRange, onSelectedRangeChange } = props;
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const isDark = scheme === 'dark';
  const { textColor, bgndAreaColor } = useDefaultColors();
  const isWide = useWindowDimensions().width > WIDE;
  const today = useToday();
  // The two fallbacks are independent. Without a configuration the whole plain calendar is used; a
  // configuration that lacks just its picker keeps its own title and arrows and gets the plain
  // picker on the next line.
  const config = props.config ?? plainCalendar({ textColor, backgroundColor: bgndAreaColor }, isDark, isWide);
  const { title, picker = plainPicker(textColor, isDark) } = config;

  // Name, size and color fall back one by one: an arrow configured with a size of 30 and no name
  // is drawn as the default arrow at 30. The title passes no default name, and so is asked for its
  // icon only when it has one.
  const drawIcon = (icon: RangeCalendar['next'], name?: string) => (
    <IconViewConfig
      name={icon?.name ?? name}
      size={icon?.size ?? 24}
      color={getConfigColor(customColors, icon, scheme, isDark ? '#c0c0c0' : '#7f7f7f')}
    />
  );
  const iconBox = [getPaddingStyles(title?.icon), getMarginStyles(title?.icon)];
  // Stays undefined without a list, which `markDay` must be able to tell from an empty list: the
  // first disables nothing, the second disables every day.
  const entries = publicationDayList && new Map(publicationDayList.map((entry) => [entry.formatted, entry.access]));
  // With a list, a day that it doesn't contain counts as disabled. If it holds just 2024-05-01 as
  // "loaded", that day is enabled and gets the color for "loaded", while 2024-05-02 is disabled
  // and has no dot. So a list that belongs to another month blocks the days on show until the
  // right one comes in.
  const markDay = (day: string) => {
    const access = entries?.get(day);
    return { isDisabled: entries && (!access || access === 'disabled'), dotColor: access && dotColors?.[access] };
  };
  // The handler itself switches the mode, so passing one to a calendar for single days turns it
  // into a range calendar.
  const isRange = onSelectedRangeChange !== undefined;

  return (
    <View style={[getMarginStyles(config), getBoxStyles(customColors, config, scheme)]}>
      {title?.text ? (
        <View style={[styles.title, getBoxStyles(customColors, title, scheme), getJustifyStyles(title), styles.middle]}>
          {title.icon?.name ? <View style={iconBox}>{drawIcon(title.icon)}</View> : null}
          <Text allowFontScaling={false} style={getTextElementStyles(customColors, title, scheme)}>
            {title.text}
          </Text>
        </View>
      ) : null}
      <View style={[getMarginStyles(picker), getBoxStyles(customColors, picker, scheme)]}>
        <MonthPicker
          look={makeStylesFromConfig(customColors, picker, scheme)}
          icons={{ previous: drawIcon(config.previous, 'arrow-left'), next: drawIcon(config.next, 'arrow-right') }}
          bounds={{ first: props.mindate, last: latestDay(today) }}
          today={today}
          initialDay={selectedRange?.start ?? selectedDate}
          initialRange={selectedRange ?? { start: selectedDate }}
          isRange={isRange}
          markDay={markDay}
          onMonthChange={props.onMonthChange}
          onDateChange={(day) => props.onSelectedDateChange?.(day)}
          onDateLongChange={(day) => props.onSelectedDateChange?.(day, true)}
          onRangeChange={({ start, end }) => {
            // A range with its start alone is reported as begun, and one with both ends as chosen.
            // Without a start nothing is reported.
            if (start && end) onSelectedRangeChange?.(start, end);
            else if (start) props.onRangeBegin?.(start);
          }}
        />
        {props.isLoading ? (
          <View style={styles.loading}>
            <ActivityIndicator size="small" color={props.activityColor} />
          </View>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', width: '100%' },
  middle: { alignItems: 'center' },
  // Over the month, which stays where it is and can be used meanwhile.
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
