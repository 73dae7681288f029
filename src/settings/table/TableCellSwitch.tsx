/*
 * Draws a row with a switch for one of a fixed set of app settings. The row's action picks an
 * entry from a table, whose isOn reads the switch's position from the settings slice and whose
 * change builds the action for a press. The position isn't kept locally: a press dispatches, and
 * the new state comes back through the selector.
 */
import { StyleSheet, View } from 'react-native';
import type { SettingsElement } from '@/config/formats/cells/settingsTable';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  type SettingsState,
  setAutoDownloadEdition,
  setMobileDownloadEdition,
  setShowNextButton,
  togglePageFullWidth,
  toggleSinglePageInLandscape,
} from '@/store/slices/settingsReducer';
import type { AppAction } from '@/store/types';
import { TGSwitch } from '@/ui/kit/TGSwitch';
import { settingsTestID } from '@/ui/kit/testIds';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';
import { RowLabel } from './RowLabel';
import { useIsRowEnabled } from './useIsRowEnabled';

/**
 * Both functions get the same slice, so change can work out the opposite of what isOn shows.
 */
type Setting = { isOn: (settings: SettingsState) => boolean; change: (settings: SettingsState) => AppAction };

/** The settings that a switch can control, by its `action`. */
const settings: Record<string, Setting> = {
  pdfScrollButtons: {
    // A choice that was never stored counts as off here, and the first press turns it on.
    isOn: ({ showNextButton }) => showNextButton === true,
    change: ({ showNextButton }) => setShowNextButton(!showNextButton),
  },
  newsstandDownload: {
    // A choice that was never stored counts as on here, unlike for the scroll buttons.
    isOn: ({ autoDownloadEdition = true }) => autoDownloadEdition,
    // The default must match the one in isOn. Without it, a press on an unset choice would store
    // !undefined, which is true, and the switch would stay on instead of going off.
    change: ({ autoDownloadEdition = true }) => setAutoDownloadEdition(!autoDownloadEdition),
  },
  mobileDownload: {
    isOn: ({ mobileDownloadEdition = true }) => mobileDownloadEdition,
    // Here too the default repeats that of isOn, so the first press on an unset choice stores
    // false.
    change: ({ mobileDownloadEdition = true }) => setMobileDownloadEdition(!mobileDownloadEdition),
  },
  // The names of these two and of their fields have crossed over; publishers and stored choices rely on it.
  singlePageLandscape: { isOn: ({ doublePage }) => doublePage === false, change: toggleSinglePageInLandscape },
  pageFullWidth: { isOn: ({ singlePageInLandscape }) => singlePageInLandscape === true, change: togglePageFullWidth },
};

/** A row that turns one of the app's own settings on and off. */
export function TableCellSwitch({ config }: { config: SettingsElement }) {
  const dispatch = useAppDispatch();
  const look = useElementStyles();
  const isEnabled = useIsRowEnabled(config);
  const { action = '', label } = config;
  // The action comes from the config. A plain lookup of a name such as "toString" would find an
  // inherited function that has no isOn.
  const setting = Object.hasOwn(settings, action) ? settings[action] : undefined;
  // The whole slice is needed, as the field to read depends on the action.
  const state = useAppSelector(({ settingsReducer }) => settingsReducer);
  const text = textOf(label);
  // With an unknown action the switch stands at off and a press dispatches nothing.
  return (
    <View style={[styles.row, look.box(config)]} {...settingsTestID(`switch_${action || 'unknown'}`)}>
      <RowLabel icon={config.elementIcon} label={label} text={text} hasGradient isDimmed={!isEnabled} />
      <View style={!isEnabled && styles.dimmed}>
        <TGSwitch
          label={text}
          look={config.switch}
          disabled={!isEnabled}
          value={setting?.isOn(state) ?? false}
          onChange={() => setting && dispatch(setting.change(state))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dimmed: { opacity: 0.25 },
});
