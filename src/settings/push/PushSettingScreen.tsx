/*
 * Shows whether the system allows notifications, with texts and looks from the row config in the
 * route. The permission is read on mount and again whenever the app returns from the background. A
 * granted one shows a switch that is on and locked, a refused one a row that opens the system
 * settings. The app doesn't change the permission here; it only reports it, and the reading after
 * the return brings the display up to date.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PushSettingsConfig } from '@/config/formats/cells/settingsScreens';
import { member } from '@/config/look/element';
import { applog } from '@/foundation/log/applog';
import type { ScreenProps } from '@/navigation/routes';
import { notificationPermission } from '@/platform/notificationPermission';
import { useAppState } from '@/ui/device/AppStateProvider';
import { PressArea } from '@/ui/kit/PressArea';
import { TGSwitch } from '@/ui/kit/TGSwitch';
import { screenTestID, settingsTestID } from '@/ui/kit/testIds';
import { listWidth } from '../listWidth';
import { openSystemSettings } from '../openSystemSettings';
import { StyledIcon } from '../StyledIcon';
import { StyledText } from '../StyledText';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';
import { useSettingsHeader } from '../useSettingsHeader';

const log = applog.extend('PushSetting');

/** The system's answer, read again when the reader comes back from its settings. */
function useIsAllowed(): boolean | undefined {
  // Every state but the background counts as active, so switching among those others causes no new
  // reading.
  const isActive = useAppState() !== 'background';
  // Undefined until the first answer arrives; the screen shows neither of its rows until then.
  const [isAllowed, setIsAllowed] = useState<boolean>();
  useEffect(() => {
    // The effect also runs on the way into the background, when there is no reader to show an
    // answer to.
    if (!isActive) return;
    // A failed reading is only logged, and the previous answer stays.
    notificationPermission.isGranted().then(setIsAllowed, (error) => log.error(`permission not read: ${error}`));
  }, [isActive]);
  return isAllowed;
}

/** Tells whether the system allows notifications, and leads to the place where the reader can change that. */
export function PushSettingScreen({ navigation, route }: ScreenProps<'PushSettingScreen'>) {
  const row = route.params?.config;
  // The empty object keeps the destructuring from throwing when the row brings no push settings;
  // each part can then be undefined.
  const { frame, title, content, selectIcon } = (member(row, 'configPushSettings') ??
    {}) as Partial<PushSettingsConfig>;
  const look = useElementStyles();
  const isAllowed = useIsAllowed();
  useSettingsHeader(navigation, textOf(member(row, 'label')));
  // While the answer is still open this picks the texts for false, but they aren't seen, as each
  // row waits for a definite true or false.
  const texts = isAllowed ? content?.true : content?.false;
  // Shared by the two rows below, of which at most one is drawn.
  const lines = (
    <View style={styles.texts}>
      <StyledText element={texts?.title} />
      <StyledText element={texts?.info} />
    </View>
  );
  return (
    <View
      style={[styles.page, look.spacing(frame), { backgroundColor: look.background(frame) }]}
      {...screenTestID('push_settings')}
    >
      <View style={styles.content}>
        <StyledText element={title} />
        {isAllowed === true ? (
          <View style={[styles.row, look.box(content)]}>
            {lines}
            <View style={look.box(content?.true?.switch)}>
              <TGSwitch label={textOf(texts?.title)} look={content?.true?.switch} onColor="#597a96" value disabled />
            </View>
          </View>
        ) : null}
        {isAllowed === false ? (
          <PressArea
            onPress={() => void openSystemSettings()}
            style={[styles.row, look.box(content)]}
            {...settingsTestID('push_system')}
          >
            {lines}
            <StyledIcon icon={selectIcon} />
          </PressArea>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: listWidth,
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { flexShrink: 1 },
});
