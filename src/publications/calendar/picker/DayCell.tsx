/*
 * Draws one day as three layers: a band that joins the days of a range, a round button on it and
 * the number, with a dot below. The place in the range decides which layer carries the selection:
 * the button for a single day, the band for a range.
 */
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { writeIssueDay } from '@/foundation/writeIssueDay';
import { PressArea } from '@/ui/kit/PressArea';
import { testID } from '@/ui/kit/testIds';
import type { DayPlace } from './dayRange';
import type { PickerStyles } from './makeStylesFromConfig';

type Props = {
  /**
   * Must be "YYYY-MM-DD": the number is read from the ninth character on, so "2024-05-07" shows 7.
   */
  day: string;
  place: DayPlace;
  isToday: boolean;
  isDisabled: boolean;
  dotColor: string | undefined;
  look: PickerStyles;
  onPress: () => void;
  onLongPress: () => void;
};

/**
 * MonthDays gives its weekday names and gaps the same width, which keeps the columns in line.
 */
export const CELL_WIDTH = 50;
const BUTTON_SIZE = 30;

/**
 * A selected day keeps its selected label even when it is disabled. Otherwise disabled goes before
 * today, so a disabled today looks like other disabled days.
 */
function labelLook({ place, isToday, isDisabled, look }: Props) {
  if (place !== 'none') return [look.selectedDayLabel, isToday && look.selectedTodayLabel];
  if (isDisabled) return look.disabledText;
  return [look.dayLabel, isToday && look.todayLabel];
}

/**
 * Within a range the button stays plain, since the band shows the selection. A disabled day gets
 * the same button as an enabled one; the label tells them apart.
 */
function buttonLook({ place, isToday, look }: Props) {
  if (place === 'alone') return isToday ? look.selectedToday : look.selectedDay;
  if (place !== 'none') return undefined;
  return [look.availableDay, isToday && look.today];
}

/** A day with its number and the dot for its state. */
export function DayCell(props: Props) {
  const { day, place, isDisabled, dotColor, look } = props;
  const isInRange = place === 'first' || place === 'inside' || place === 'last';
  return (
    <PressArea
      size={CELL_WIDTH}
      disabled={isDisabled}
      onPress={props.onPress}
      onLongPress={props.onLongPress}
      accessibilityLabel={writeIssueDay(day)}
      accessibilityState={{ selected: place !== 'none', disabled: isDisabled }}
      style={styles.cell}
      {...testID(`calendar_day_${day}`)}
    >
      <View style={[styles.band, isInRange && look.inRangeDay, rounded[place]]}>
        <View style={[styles.button, buttonLook(props)]}>
          <Text allowFontScaling={false} style={[styles.label, labelLook(props)]}>
            {Number(day.slice(8))}
          </Text>
        </View>
      </View>
      <View style={[styles.dot, { backgroundColor: dotColor }]} />
    </PressArea>
  );
}

/**
 * Only the ends are rounded, on their outer sides, so the band runs on unbroken between them. Days
 * inside need no entry.
 */
const rounded: { [Place in DayPlace]?: ViewStyle } = {
  first: { borderTopLeftRadius: 20, borderBottomLeftRadius: 20 },
  last: { borderTopRightRadius: 20, borderBottomRightRadius: 20 },
};

const styles = StyleSheet.create({
  cell: { width: CELL_WIDTH, height: 40, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  band: { width: '100%', alignItems: 'center' },
  button: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { textAlign: 'center' },
  dot: { width: 4, height: 4, marginTop: 1, borderRadius: 2 },
});
