/*
 * Shows on which devices the reader's account is in use, with the time since each last access. The
 * list is fetched when the device is online, and again whenever the connection returns, and kept
 * together with the moment of its arrival. Until the first answer a waiting view is shown; a
 * missing connection or an answer without devices leads to the notice about the connection.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { UsedDevicesConfig } from '@/config/formats/cells/settingsScreens';
import { member } from '@/config/look/element';
import { getTextElementStyles } from '@/config/look/texts';
import { locale } from '@/foundation/texts/locale';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { NoConnection } from '@/ui/kit/NoConnection';
import { ViewWait } from '@/ui/kit/ViewWait';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';
import { useDefaultColors } from '@/ui/look/useDefaultColors';
import { AccountList } from './components/AccountList';
import { describeAge, fetchUsedDevices, type UsedDevice } from './usedDevices';

type Look = { label: TextStyle; value: TextStyle };

function Fact({ caption, text, look }: { caption: string; text: string; look: Look }) {
  return (
    <View style={styles.fact}>
      <Text style={[look.label, styles.caption]}>{caption}</Text>
      <Text style={[look.value, styles.value]}>{text}</Text>
    </View>
  );
}

/** The devices on which the reader's account is in use. */
export function UsedDevicesScreen({ navigation, route }: ScreenProps<'UsedDevicesScreen'>) {
  // The settings documents are checked by their format, not by a type.
  const config = member(route.params?.config, 'configUsedDevices') as UsedDevicesConfig | undefined;
  const dispatch = useAppDispatch();
  const isOnline = useNetInfo()?.isInternetReachable;
  // Undefined means no answer yet, while a list without devices means that the request gave none.
  // The rendering below tells the two apart.
  const [list, setList] = useState<{ devices?: UsedDevice[]; time: number }>();
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  const { textColor, lightTextColor } = useDefaultColors();

  useLayoutEffect(() => navigation.setOptions({ title: locale('screen.title.usedDevices') }), [navigation]);
  useEffect(() => {
    // An unknown state of the network also ends here; the waiting view stays until it is settled.
    if (!isOnline) return;
    // Set by the cleanup, so that an answer arriving after the screen is gone or the connection
    // has changed is dropped.
    let isOver = false;
    void dispatch(fetchUsedDevices()).then((devices) => {
      // The time is stored with the answer, so the ages shown do not shift with each rendering.
      if (!isOver) setList({ devices, time: Date.now() });
    });
    return () => {
      isOver = true;
    };
  }, [dispatch, isOnline]);

  // Compared with false because the state may still be unknown. Going offline hides a list that
  // was already loaded, and it reappears when the connection returns.
  if (isOnline === false || (list && !list.devices)) return <NoConnection />;
  if (!list?.devices) return <ViewWait />;
  const look = {
    label: getTextElementStyles(customColors, config?.item?.label, scheme, lightTextColor, 14),
    value: getTextElementStyles(customColors, config?.item?.value, scheme, textColor, 14),
  };
  return (
    <AccountList heading={`${locale('listuseddevices.devicesfound')}: ${list.devices.length}`} config={config}>
      {list.devices.map(({ devicename, application, lastaccess }) => (
        <View key={`${devicename} ${lastaccess}`}>
          <Fact caption={locale('listuseddevices.devicename')} text={devicename} look={look} />
          <Fact caption={locale('listuseddevices.application')} text={application} look={look} />
          <Fact caption={locale('listuseddevices.lastaccess')} text={describeAge(list.time - lastaccess)} look={look} />
        </View>
      ))}
    </AccountList>
  );
}

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', gap: 12, paddingVertical: 3 },
  caption: { width: 130 },
  value: { flex: 1 },
});
