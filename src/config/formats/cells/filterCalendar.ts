import { type Static, Type } from '@sinclair/typebox';
import { closed, format } from '../schema';
import { alignItems, alignSelf, border, colorDef, frame, icon, justifyContent, modal, paddingMargin } from '../shared';
import { textBlockKeys } from '../textBlock';
import { calendarPicker } from './calendarPicker';

const timePeriod = closed(
  {
    label: Type.String(),
    display: Type.String(),
    begin: Type.Integer(),
    end: Type.Integer(),
    default: Type.Boolean(),
    calendar: Type.Boolean(),
  },
  ['label'],
);
/** A period in days from today; one taken from the range calendar also has its dates. */
export type TimePeriod = Static<typeof timePeriod> & { startDate?: string; endDate?: string };

const periodText = closed({ ...textBlockKeys, text: Type.String(), justifyContent }, ['fontSize']);

/** The calendar in which a range of days is chosen. */
const rangeCalendar = closed({
  backgroundColor: colorDef,
  padding: paddingMargin,
  border,
  margin: paddingMargin,
  title: closed({ ...textBlockKeys, text: Type.String(), icon, border, justifyContent, alignItems, alignSelf }),
  previous: icon,
  next: icon,
  picker: calendarPicker,
});
export type RangeCalendar = Static<typeof rangeCalendar>;

/** The control that chooses a period. */
export const gridFilterCalendar = format(
  '/SchemaGridFilterCalendar',
  closed(
    {
      periodList: Type.Array(timePeriod),
      frame,
      label: periodText,
      text: periodText,
      iconLeft: icon,
      iconRight: icon,
      modal,
      calendar: rangeCalendar,
    },
    ['text'],
  ),
);
export type CalendarFilterConfig = Static<typeof gridFilterCalendar>;
