/*
 * Shows a notice in place of a service that needs the reader's consent. The notice comes from the
 * configuration and can hold an explanation, a link to the settings and a button that gives
 * consent on the spot. That button writes to the settings in the store, where the cell that shows
 * this notice reads the consent. Without a configured notice a plain link to the settings remains.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getJustifyStyles } from '@/config/look/arrangement';
import { getMarginStyles, getPaddingStyles } from '@/config/look/insets';
import { getTextElementStyles } from '@/config/look/texts';
import { useBoxLook } from '@/grid/components/useBoxLook';
import type { AppNavigation } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setConsentZarnSettings } from '@/store/slices/settingsReducer';
import { PressArea } from '@/ui/kit/PressArea';
import { buttonTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useCustomColors } from '@/ui/look/useCustomColors';

/** Stands in for a service that the reader has not agreed to, with the ways to do so. */
export function ConsentInfo({ type }: { type: string }) {
  const notices = useConfig('consentInfo') ?? [];
  // An entry for the type itself wins over "default", whichever stands first in the list.
  const notice = notices.find((entry) => entry.type === type) ?? notices.find((entry) => entry.type === 'default');
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  const settings = useAppSelector(({ settingsReducer }) => settingsReducer.consentZarnSettings);
  const customColors = useCustomColors();
  const scheme = useAppColorScheme();
  // This hook has to run before the early return below, since React needs the same hooks on each
  // render; that is why it is given an undefined frame when there is no notice.
  const look = useBoxLook(notice?.frame);
  const openSettings = () => navigation.navigate('ConsentBannerSettingsScreen', {});

  // The reader needs a way to the settings even when neither the type nor a default is configured.
  if (!notice) {
    return (
      <PressArea style={styles.plain} onPress={openSettings} {...buttonTestID('consent_settings')}>
        <Text allowFontScaling={false} style={styles.underlined}>
          Consent-Einstellungen
        </Text>
      </PressArea>
    );
  }
  const { frame, info, link, activate } = notice;
  // The extra style stands last, so the centring of the info text wins over an alignment from the
  // configuration. Link and button text pass none and keep theirs.
  const text = (element: typeof info, more?: object): ReactNode => (
    <Text
      allowFontScaling={false}
      style={[
        getMarginStyles(element),
        getPaddingStyles(element),
        getTextElementStyles(customColors, element, scheme),
        more,
      ]}
    >
      {element?.text}
    </Text>
  );
  // Each part appears only if it has a text. The button spreads the present settings before it
  // sets its own key, so consent to other services is kept: for "ruvivo", { other: true } becomes
  // { other: true, ruvivo: true }.
  return (
    <View style={[styles.fill, getJustifyStyles(frame), look]}>
      {info?.text ? text(info, styles.centred) : null}
      {link?.text ? (
        <PressArea size={24} onPress={openSettings} {...buttonTestID('consent_link')}>
          {text(link)}
        </PressArea>
      ) : null}
      {activate?.text ? (
        <PressArea
          size={32}
          onPress={() => dispatch(setConsentZarnSettings({ ...settings, [type]: true }))}
          {...buttonTestID('consent_submit')}
        >
          {text(activate)}
        </PressArea>
      ) : null}
    </View>
  );
}

/**
 * The plain link has a fixed white ground and black text, so it stays readable in either colour
 * scheme.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  plain: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0.25,
    borderRadius: 4,
    backgroundColor: '#fff',
  },
  underlined: { color: '#000', textDecorationLine: 'underline' },
  centred: { textAlign: 'center' },
});
