/*
 * Supplies a complete configuration for calendars that have none, in the same shape as a
 * publisher's, so that the code that makes styles needs no special case. The colours depend on the
 * scheme, and the spacing on the width. The calendar contains the look of its month, which can
 * also be had alone.
 */
import type { CalendarPicker } from '@/config/formats/cells/calendarPicker';
import type { RangeCalendar } from '@/config/formats/cells/filterCalendar';
import { standardFont } from '@/foundation/standardFont';
import { locale } from '@/foundation/texts/locale';

type Colors = { textColor: string; backgroundColor: string };

/** The look of a month for which the publisher has configured none. */
export function plainPicker(textColor: string, isDark: boolean): CalendarPicker {
  const header = { fontSize: 16, color: textColor };
  // Today, when selected, looks like any other selected day. `makeStylesFromConfig` also takes the
  // ground of `selectedToday` for the days inside a range, so a whole range gets this blue.
  const chosen = { color: '#fff', backgroundColor: '#0078a8' };
  return {
    day: { fontSize: 14, color: textColor },
    selectedDay: { fontSize: 14, ...chosen },
    selectedToday: chosen,
    today: { color: isDark ? '#00adf5' : '#0078a8', backgroundColor: isDark ? 'transparent' : '#e6ffe6' },
    disabledDay: { fontSize: 14, color: isDark ? '#808080' : '#bbbbbb' },
    weekdays: { color: textColor },
    monthHeader: header,
    yearHeader: header,
    monthYearSelection: header,
  };
}

/** The look of a calendar for which the publisher has configured none. */
export function plainCalendar({ textColor, backgroundColor }: Colors, isDark: boolean, isWide: boolean): RangeCalendar {
  // The title is looked up on each call and not when the module loads, so it comes from the texts
  // in force at that time.
  return {
    backgroundColor,
    padding: isWide ? 20 : 5,
    border: { radius: 10 },
    title: {
      text: locale('calendar.pubdaySelection'),
      font: standardFont(),
      fontSize: 20,
      fontWeight: 'bold',
      color: isDark ? '#c0c0c0' : '#5f5f5f',
      justifyContent: 'center',
      icon: { name: 'calendar', size: 24, padding: { vertical: 5, right: isWide ? 20 : 10 } },
    },
    picker: {
      margin: isWide ? 10 : 5,
      border: { width: 1, radius: 10, color: isDark ? 'gray' : '#b0b0b0' },
      ...plainPicker(textColor, isDark),
    },
  };
}
