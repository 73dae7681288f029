/*
 * Describes the look of a month in a calendar, with separate blocks for the states of a day, the
 * weekdays and the headers, and the box around them. No key is required at either level, so {}
 * fits.
 */
import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';
import { border, colorDef, paddingMargin, textStyleKeys } from '../shared';

/**
 * Used as it is for today and with a border for selectedToday. Unlike day and selectedDay, these
 * two don't take textStyleKeys.
 */
const marked = { color: colorDef, backgroundColor: colorDef };

/** The look of a month in the calendars. */
export const calendarPicker = format(
  '/SchemaCalendarPicker',
  closed({
    day: closed({ ...textStyleKeys, border, backgroundColor: colorDef, margin: paddingMargin }),
    selectedDay: closed({ ...textStyleKeys, backgroundColor: colorDef }),
    today: closed(marked),
    selectedToday: closed({ ...marked, border }),
    disabledDay: closed(textStyleKeys),
    weekdays: closed({
      ...textStyleKeys,
      padding: paddingMargin,
      border,
      margin: paddingMargin,
      backgroundColor: colorDef,
      showWeekdays: Type.Boolean(),
    }),
    dayList: closed({ border, backgroundColor: colorDef }),
    monthHeader: closed({ ...textStyleKeys, margin: paddingMargin }),
    yearHeader: closed({ ...textStyleKeys, margin: paddingMargin }),
    monthYearSelection: closed(textStyleKeys),
    // The month's own box, around the days
    backgroundColor: colorDef,
    margin: paddingMargin,
    padding: paddingMargin,
    border,
  }),
);
/**
 * A day that is both today and selected has a block of its own, selectedToday.
 */
export type CalendarPicker = Static<typeof calendarPicker>;
