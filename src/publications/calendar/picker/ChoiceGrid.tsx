/*
 * Lays out choices three in a row, so that twelve months fill four rows. It keeps no state: the
 * caller says which value is chosen and which are disabled, and a press hands the value back.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui/kit/PressArea';
import { testID } from '@/ui/kit/testIds';
import type { PickerStyles } from './makeStylesFromConfig';

/**
 * `value` is the key, the test id and the argument of `onChoose`, so it must be unique within a
 * grid and written in the same form as `chosen`.
 */
export type GridChoice = { value: string; text: string; isDisabled: boolean };

type Props = { choices: GridChoice[]; chosen: string; look: PickerStyles; onChoose: (value: string) => void };

/** The months of a year, or some years, to choose one from. */
export const ChoiceGrid = ({ choices, chosen, look, onChoose }: Props) => (
  <View style={styles.grid}>
    {choices.map(({ value, text, isDisabled }) => (
      <PressArea
        key={value}
        disabled={isDisabled}
        onPress={() => onChoose(value)}
        accessibilityState={{ selected: value === chosen, disabled: isDisabled }}
        style={styles.choice}
        {...testID(`calendar_choice_${value}`)}
      >
        <View style={[styles.frame, value === chosen && look.selectedDay, styles.rounded]}>
          <Text
            allowFontScaling={false}
            style={[look.monthText, isDisabled && look.disabledText, value === chosen && look.selectedDayLabel]}
          >
            {text}
          </Text>
        </View>
      </PressArea>
    ))}
  </View>
);

/**
 * `rounded` stands after the chosen look in the style list, so its radius wins over one from
 * there.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', width: '100%', paddingVertical: 8 },
  choice: { width: `${100 / 3}%`, height: 56, alignItems: 'center', justifyContent: 'center' },
  frame: { paddingHorizontal: 12, paddingVertical: 7 },
  rounded: { borderRadius: 16 },
});
