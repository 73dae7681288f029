/*
 * Draws a radio row that writes its own value into a settings field it shares with its sibling
 * rows. The rows don't know of each other: each compares the stored value with its own, so a press
 * on one checks it and unchecks the one before through the store alone. The texts can show a
 * stored setting by way of fillSetting.
 */
import { StyleSheet, View } from 'react-native';
import type { SettingsElement } from '@/config/formats/cells/settingsTable';
import { member } from '@/config/look/element';
import { deepEqual } from '@/foundation/deepEqual';
import { applog } from '@/foundation/log/applog';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSetting } from '@/store/slices/settingsReducer';
import { PressArea } from '@/ui/kit/PressArea';
import { StyledIcon } from '../StyledIcon';
import { StyledText } from '../StyledText';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';
import { fillSetting } from './fillText';
import { RowLabel } from './RowLabel';

const log = applog.extend('TableCellOption');

/** One of several rows that offer a value for the same setting. */
export function TableCellOption({ config }: { config: SettingsElement }) {
  const dispatch = useAppDispatch();
  const look = useElementStyles();
  const settings = useAppSelector((state) => state.settingsReducer);
  const { settingName, value, label, label2ndline, checkIcon } = config;
  const current = settingName ? member(settings, settingName) : undefined;
  // Without a settingName both sides could be undefined and would count as equal, hence the first
  // test.
  const isChosen = settingName !== undefined && deepEqual(current, value);
  const choose = () => {
    if (!settingName) return;
    log.debug(`current: ${current}, row: ${value}, pressed: ${value}`);
    // The counting row passes a third argument here, this one doesn't. That leaves the setting's
    // "-variable" field other than true, so a counting row of the same setting ignores the value.
    dispatch(setSetting(settingName, value));
  };
  const fill = (element: unknown) => fillSetting(textOf(element), settings);
  // The check icon's spacing goes to the view around value and icon, so the icon itself gets none,
  // or it would apply twice.
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      onPress={choose}
      style={[styles.row, look.box(config)]}
    >
      <RowLabel
        icon={config.elementIcon}
        label={label}
        text={fill(label)}
        second={label2ndline}
        secondText={fill(label2ndline)}
      />
      {isChosen ? (
        <View style={[styles.right, look.spacing(checkIcon)]}>
          <StyledText element={value} text={fill(value)} />
          <StyledIcon icon={{ ...checkIcon, margin: undefined, padding: undefined }} />
        </View>
      ) : null}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  right: { flexDirection: 'row', alignItems: 'center' },
});
