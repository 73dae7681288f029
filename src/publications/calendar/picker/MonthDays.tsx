/*
 * Lays out a month as a row of weekday names and rows of day cells. For each day it combines the
 * caller's mark, the bounds and the place in the range, and hands the result to DayCell. Empty
 * places in a week become gaps, and a week's key is its first real day.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CELL_WIDTH, DayCell } from './DayCell';
import { type DayRange, placeInRange } from './dayRange';
import type { PickerStyles } from './makeStylesFromConfig';
import { type Bounds, isWithin, weeksOfMonth } from './months';
import { weekdayNames } from './names';

/**
 * Both may be left out: the day is then limited by the bounds alone and has no visible dot.
 */
export type DayMark = { isDisabled?: boolean; dotColor?: string };

type Props = {
  look: PickerStyles;
  month: string;
  /** Days. */
  bounds: Bounds;
  today: string;
  range: DayRange;
  markDay: (day: string) => DayMark;
  onPress: (day: string) => void;
  onLongPress: (day: string) => void;
};

/** The days of a month, a week in a row. */
export function MonthDays({ look, month, bounds, today, range, markDay, onPress, onLongPress }: Props) {
  // The names are also the keys of the gaps, so they must differ and follow the order of the days
  // in a week.
  const weekdays = weekdayNames();
  // Either source can disable a day: one that the mark allows stays disabled outside the bounds.
  const drawDay = (day: string) => {
    const { isDisabled, dotColor } = markDay(day);
    return (
      <DayCell
        key={day}
        day={day}
        place={placeInRange(range, day)}
        isToday={day === today}
        isDisabled={isDisabled === true || !isWithin(day, bounds)}
        dotColor={dotColor}
        look={look}
        onPress={() => onPress(day)}
        onLongPress={() => onLongPress(day)}
      />
    );
  };
  return (
    <>
      <View style={[styles.week, look.dayLabelsWrapper]}>
        {weekdays.map((name) => (
          <Text key={name} allowFontScaling={false} style={[look.dayLabels, styles.weekday]}>
            {name}
          </Text>
        ))}
      </View>
      <View style={look.daysWrapper}>
        {weeksOfMonth(month).map((week) => (
          <View key={week.find((day) => day)} style={styles.week}>
            {week.map((day, index) => (day ? drawDay(day) : <View key={weekdays[index]} style={styles.gap} />))}
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * A gap has the width and shrinking of a cell, so days after it stay under their weekday in narrow
 * windows too.
 */
const styles = StyleSheet.create({
  week: { flexDirection: 'row', justifyContent: 'center' },
  weekday: { width: CELL_WIDTH, flexShrink: 1, textAlign: 'center' },
  gap: { width: CELL_WIDTH, flexShrink: 1 },
});
