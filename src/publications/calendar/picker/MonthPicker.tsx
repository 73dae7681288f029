/*
 * Shows the days of one month and swaps them in place for a grid of months or of years. The month,
 * the picked range and the current view are local state, seeded from the props on mounting, so a
 * later change of `initialDay` or `initialRange` has no effect. The arrows and both choosers go
 * through `showMonth`, which keeps the month within the bounds and reports it. A tap on a day goes
 * through `choose`, which marks it and reports either a day or a range.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui/kit/PressArea';
import { testID } from '@/ui/kit/testIds';
import { type DayRange, pickDay } from './dayRange';
import { MonthChooser } from './MonthChooser';
import { type DayMark, MonthDays } from './MonthDays';
import type { PickerStyles } from './makeStylesFromConfig';
import { type Bounds, clamp, isWithin, monthOf, moveMonth } from './months';
import { monthName } from './names';
import { PickerHeader } from './PickerHeader';
import { YearChooser } from './YearChooser';

type Props = {
  look: PickerStyles;
  icons: { previous: ReactNode; next: ReactNode };
  /** The first and the last day that can be chosen. The calendar doesn't leave their months. */
  bounds: Bounds;
  today: string;
  /** Its month comes first; today's without one. */
  initialDay: string | undefined;
  initialRange: DayRange;
  /** Two taps choose a range. */
  isRange: boolean;
  markDay: (day: string) => DayMark;
  onMonthChange?: (month: string) => void;
  onDateChange?: (day: string) => void;
  onDateLongChange?: (day: string) => void;
  onRangeChange?: (range: DayRange) => void;
};

/** A month to choose days from, and the ways to other months and years. */
export const MonthPicker = (props: Props) => (
  <View style={styles.picker}>
    <PickerContent {...props} />
  </View>
);

function PickerContent({ look, icons, bounds, today, isRange, markDay, ...props }: Props) {
  const months = { first: bounds.first && monthOf(bounds.first), last: monthOf(bounds.last) };
  // This first month isn't reported through `onMonthChange`, so an owner that needs it has to work
  // it out itself.
  const [month, setMonth] = useState(() => clamp(monthOf(props.initialDay ?? today), months));
  const [range, setRange] = useState(props.initialRange);
  const [view, setView] = useState<'days' | 'months' | 'years'>('days');

  const showMonth = (wanted: string) => {
    // The days come back even if the month stays the same, but only a real change is reported.
    const next = clamp(wanted, months);
    setView('days');
    if (next === month) return;
    setMonth(next);
    props.onMonthChange?.(next);
  };
  const stepTo = (count: number) => {
    const target = moveMonth(month, count);
    // Without a handler the arrow is disabled, so a step never ends in a month that `clamp` would
    // have to correct.
    return isWithin(target, months) ? () => showMonth(target) : undefined;
  };
  const choose = (day: string) => {
    // In a range the first tap is reported too, still without an `end`. A single day is kept as a
    // start alone, which `placeInRange` calls "alone".
    const next = isRange ? pickDay(range, day) : { start: day };
    setRange(next);
    if (isRange) props.onRangeChange?.(next);
    else props.onDateChange?.(day);
  };

  if (view === 'months') return <MonthChooser look={look} bounds={months} month={month} onChoose={showMonth} />;
  if (view === 'years') {
    const years = { first: months.first?.slice(0, 4), last: months.last.slice(0, 4) };
    // The month is carried over to the other year: "2027-03" and "2016" make "2016-03". If the
    // calendar begins in "2016-05", `showMonth` moves that to "2016-05".
    const showYear = (year: string) => showMonth(year + month.slice(4));
    return <YearChooser look={look} icons={icons} bounds={years} year={month.slice(0, 4)} onChoose={showYear} />;
  }
  // The name makes the view, the test id and the keys of the look, so "month" leads to "months",
  // "calendar_month" and `monthHeaderMainText`.
  const title = (name: 'month' | 'year', text: string) => (
    <PressArea size={30} onPress={() => setView(`${name}s`)} style={styles.title} {...testID(`calendar_${name}`)}>
      <View style={look[`${name}HeaderMainWrapper`]}>
        <Text style={look[`${name}HeaderMainText`]}>{text}</Text>
      </View>
    </PressArea>
  );
  return (
    <>
      <PickerHeader icons={icons} onPrevious={stepTo(-1)} onNext={stepTo(1)}>
        {title('month', monthName(month))}
        {title('year', month.slice(0, 4))}
      </PickerHeader>
      <MonthDays
        look={look}
        month={month}
        bounds={bounds}
        today={today}
        range={range}
        markDay={markDay}
        onPress={choose}
        onLongPress={(day) => props.onDateLongChange?.(day)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // Room for six weeks: the arrows stay in their place from month to month.
  picker: { width: '100%', maxWidth: 400, minHeight: 300, alignSelf: 'center' },
  title: { minHeight: 30, justifyContent: 'center' },
});
