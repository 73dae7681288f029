/*
 * Draws a row that opens another screen and shows on its right what is currently chosen there.
 * Settings, login and device facts are gathered first and fill the placeholders in the row's texts
 * through fillText. A press goes either to the system settings or, with parameters built from the
 * row, to the route that the config names. Rows that aren't enabled are dimmed and can't be
 * pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useIsSubscriber } from '@/account/loggedIn';
import type { SettingsElement } from '@/config/formats/cells/settingsTable';
import { member } from '@/config/look/element';
import { getMarginWidth, getPaddingWidth } from '@/config/look/insets';
import { locale } from '@/foundation/texts/locale';
import { openRoute } from '@/navigation/openRoute';
import type { AppNavigation } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';
import { useDeviceType } from '@/ui/device/useDeviceType';
import { PressArea } from '@/ui/kit/PressArea';
import { settingsTestID } from '@/ui/kit/testIds';
import { openSystemSettings } from '../openSystemSettings';
import { StyledIcon } from '../StyledIcon';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';
import { fillText, type ReaderFacts } from './fillText';
import { RowLabel } from './RowLabel';
import { useIsRowEnabled } from './useIsRowEnabled';

/**
 * Leaves username and abos out altogether when the reader isn't a subscriber. fillText relies on
 * that: only a missing username brings up the alternative text, while an empty one is shown as it
 * is.
 */
function useReaderFacts(): ReaderFacts {
  const settings = useAppSelector((state) => state.settingsReducer);
  // An empty name in userData also gives way to the one beside it in the slice.
  const name = useAppSelector(({ loginReducer }) => loginReducer.userData?.username || loginReducer.username || '');
  const abos = useAppSelector(({ loginReducer }) => loginReducer.userData?.abos);
  const isLoggedIn = useIsSubscriber();
  return {
    settings,
    deviceType: useDeviceType(),
    ...(isLoggedIn && { username: name, abos: Array.isArray(abos) ? abos : undefined }),
  };
}

/** What a row hands to the screen that it opens. */
function paramsOf(row: SettingsElement): object {
  const { label, url, backgroundColor } = row;
  const mainTitle = locale('screen.title.settings');
  // Without a url the target works from the whole row. With one, the title and url lie at the top
  // level and the nested params carry the url as their config.
  if (!url) return { config: row, titleConfig: label, mainTitle };
  const params = { config: url, titleConfig: label, mainTitle };
  return { title: textOf(label), url, sharingAllowed: false, backgroundColor, params };
}

/** A row that leads to another screen and shows what is chosen there. */
export function TableCellSelect({ config }: { config: SettingsElement }) {
  const navigation = useNavigation<AppNavigation>();
  const look = useElementStyles();
  const reader = useReaderFacts();
  const isEnabled = useIsRowEnabled(config);
  const { component, label, label2ndline, value, selectIcon } = config;
  // The alternative is what a text with <user> shows to a reader who isn't logged in.
  const fill = (element: unknown) => fillText(textOf(element), textOf(element, 'alternative'), reader);
  const valueText = fill(value);

  const press = () => {
    // appSettings is no route but stands for the device's own settings, so it has to be caught
    // before openRoute.
    if (component === 'appSettings') void openSystemSettings();
    else if (component) openRoute(navigation, component, paramsOf(config));
  };
  // A long value gives way, the icon doesn't.
  const iconWidth =
    (Number(member(selectIcon, 'size')) || 24) + getMarginWidth(selectIcon) + getPaddingWidth(selectIcon);
  // A row without a component can't be pressed either, but only one that isn't enabled is dimmed.
  // The right side never gets narrower than iconWidth: an icon without a size counts as 24, so
  // with margins of 10 in total that is 34.
  return (
    <PressArea
      disabled={!isEnabled || !component}
      onPress={press}
      style={[styles.row, look.box(config)]}
      {...settingsTestID(`select_${component || config.action || 'unknown'}`)}
    >
      <RowLabel
        icon={config.elementIcon}
        label={label}
        text={fill(label)}
        second={label2ndline}
        secondText={fill(label2ndline)}
        hasGradient
        isDimmed={!isEnabled}
      />
      <View style={[styles.right, look.spacing(selectIcon), { minWidth: iconWidth }, !isEnabled && styles.dimmed]}>
        {valueText ? (
          <View style={[styles.value, look.spacing(value)]}>
            <Text numberOfLines={1} style={look.text(value)}>
              {valueText}
            </Text>
          </View>
        ) : null}
        <StyledIcon icon={{ ...selectIcon, margin: undefined, padding: undefined }} />
      </View>
    </PressArea>
  );
}

/**
 * The large flexShrink makes the right side take nearly all of a shortage of room before a
 * neighbour with an ordinary factor does.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  right: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', flexShrink: 1000, marginLeft: 8 },
  value: { flexShrink: 1 },
  dimmed: { opacity: 0.25 },
});
