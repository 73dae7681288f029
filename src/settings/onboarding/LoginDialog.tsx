/*
 * Shows the login form in a modal and watches the subscriber state beside it. The form reports
 * nothing to this dialog: a successful login shows up as a change of `useIsSubscriber`, which
 * calls `onLoggedIn`. The close icon and the system's back action lead to `onClose` instead. The
 * caller has to unmount the dialog in both cases.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Login } from '@/account/Login';
import { useIsSubscriber } from '@/account/loggedIn';
import type { OnboardingButton } from '@/config/formats/messages/onboarding';
import { locale } from '@/foundation/texts/locale';
import { AboveKeyboard } from '@/ui/kit/AboveKeyboard';
import { Modal } from '@/ui/kit/Modal';
import { PressArea } from '@/ui/kit/PressArea';
import { onboardingTestID } from '@/ui/kit/testIds';
import { useListingMainBgndColor } from '@/ui/look/listingColors';
import { StyledIcon } from '../StyledIcon';
import { useElementStyles } from '../useElementStyles';

type Props = { closeIcon: OnboardingButton['closeIcon']; onLoggedIn: () => void; onClose: () => void };

/** The login over the welcome. It goes by itself once the reader is in. */
export function LoginDialog({ closeIcon, onLoggedIn, onClose }: Props) {
  const look = useElementStyles();
  const insets = useSafeAreaInsets();
  const isSubscriber = useIsSubscriber();
  const pageColor = useListingMainBgndColor();
  const backgroundColor = look.background(closeIcon, pageColor);
  // An effect event sees the newest `onLoggedIn` without being a dependency. The caller passes a
  // new function on each render, which would otherwise run the effect again.
  const leave = useEffectEvent(onLoggedIn);
  // Runs on mounting too, so a reader who is already a subscriber leaves at once.
  useEffect(() => {
    if (isSubscriber) leave();
  }, [isSubscriber]);
  // Without a `closeIcon` no close button is drawn, and only the modal's own request to close
  // remains. Taps on the form's controls work while the keyboard is open, as `handled` leaves them
  // to the control.
  return (
    <Modal visible animationType="slide" supportedOrientations={['portrait', 'landscape']} onRequestClose={onClose}>
      <View style={[styles.page, { backgroundColor, paddingTop: insets.top }]}>
        {closeIcon ? (
          <PressArea
            accessibilityLabel={locale('global.close')}
            onPress={onClose}
            style={styles.close}
            {...onboardingTestID('button_close')}
          >
            <StyledIcon icon={closeIcon} size={32} />
          </PressArea>
        ) : null}
        <AboveKeyboard>
          <ScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
            <Login />
          </ScrollView>
        </AboveKeyboard>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { alignSelf: 'flex-end', margin: 8 },
  form: { padding: 24 },
});
