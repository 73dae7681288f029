/*
 * Draws a row whose two buttons count a numeric setting up and down by one. The shown number lives
 * in local state, which starts from the configured value and follows the store once a count is
 * stored there. A press changes both, and the label is filled from the local number.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SettingsElement } from '@/config/formats/cells/settingsTable';
import { member } from '@/config/look/element';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSetting } from '@/store/slices/settingsReducer';
import { PressArea } from '@/ui/kit/PressArea';
import { StyledIcon } from '../StyledIcon';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';
import { fillNumber } from './fillText';
import { RowLabel } from './RowLabel';

/**
 * Numeric strings aren't converted: "3" counts as no number.
 */
const asNumber = (value: unknown): number | undefined => (typeof value === 'number' ? value : undefined);

/** A row that counts a setting up and down. */
export function TableCellOptionNumber({ config }: { config: SettingsElement }) {
  const dispatch = useAppDispatch();
  const look = useElementStyles();
  const { settingName = '', label, label2ndline, minusIcon, plusIcon } = config;
  // A stored value counts only while its "-variable" field is exactly true. With keep 5 and
  // keep-variable true this gives 5; otherwise it gives undefined and the local number stays.
  const stored = useAppSelector(({ settingsReducer }) =>
    member(settingsReducer, `${settingName}-variable`) === true
      ? asNumber(member(settingsReducer, settingName))
      : undefined,
  );
  // The configured value is read on the first render only. Later the line below adopts the stored
  // count while rendering, and stops once both are equal.
  const [number, setNumber] = useState(asNumber(config.value));
  // A value from a choice's row doesn't count here.
  if (stored !== undefined && stored !== number) setNumber(stored);

  const count = (step: number) => {
    if (!settingName) return;
    // Without a number the count begins at 0, so the first plus stores 1.
    const next = (number ?? 0) + step;
    setNumber(next);
    // The third argument marks the value as a count. Without it the selector above would skip the
    // number after the row is mounted anew.
    dispatch(setSetting(settingName, next, true));
  };
  const fill = (element: unknown) => fillNumber(textOf(element), number);
  const text = fill(label);
  const button = (icon: typeof plusIcon, name: string, step: number) => (
    <PressArea accessibilityLabel={`${text} ${name}`} onPress={() => count(step)} style={look.box(icon)}>
      <StyledIcon icon={{ ...icon, margin: undefined, padding: undefined }} />
    </PressArea>
  );
  return (
    <View style={[styles.row, look.box(config)]}>
      <RowLabel
        icon={config.elementIcon}
        label={label}
        text={text}
        second={label2ndline}
        secondText={fill(label2ndline)}
      />
      <View style={styles.buttons}>
        {button(minusIcon, '−', -1)}
        {button(plusIcon, '+', 1)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  buttons: { flexDirection: 'row', alignItems: 'center' },
});
