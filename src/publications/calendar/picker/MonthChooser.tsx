/*
 * Offers the months of one year in a ChoiceGrid under a title with that year. Months outside the
 * bounds are shown but disabled.
 */
import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { ChoiceGrid } from './ChoiceGrid';
import type { PickerStyles } from './makeStylesFromConfig';
import { type Bounds, isWithin, monthsOfYear } from './months';
import { monthName } from './names';
import { HEADER_HEIGHT } from './PickerHeader';

type Props = { look: PickerStyles; bounds: Bounds; month: string; onChoose: (month: string) => void };

/** The months of the year on show. */
export function MonthChooser({ look, bounds, month, onChoose }: Props) {
  // The year has to be the first four characters: "2024-05" gives "2024".
  const year = month.slice(0, 4);
  return (
    <>
      <View style={styles.title}>
        <Text style={look.monthHeaderMainText}>{`${locale('calendar.monthTitle')}${year}`}</Text>
      </View>
      <ChoiceGrid
        look={look}
        chosen={month}
        choices={monthsOfYear(year).map((value) => ({
          value,
          text: monthName(value),
          isDisabled: !isWithin(value, bounds),
        }))}
        onChoose={onChoose}
      />
    </>
  );
}

/**
 * Takes its height from the picker's header, so a change there moves this grid too.
 */
const styles = StyleSheet.create({
  title: { height: HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
