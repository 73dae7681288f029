/*
 * Puts the consent question into a modal, in one of two forms chosen by the type of the startup
 * request. Both forms get their size in numbers, worked out from the window, and report back
 * through `close`. The caller mounts the dialog to open it and must unmount it in `onClose`, as
 * the modal is always visible.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { StartupRequest } from '@/config/formats/messages/startupRequest';
import { useAppDispatch } from '@/store/hooks';
import { setShowConsentBanner } from '@/store/slices/messages';
import { ConsentBanner } from '@/tracking/consent/ConsentBanner';
import { ConsentTraffective } from '@/tracking/consent/ConsentTraffective';
import { Modal } from '@/ui/kit/Modal';
import { useListingMainBgndColor } from '@/ui/look/listingColors';
import { useElementStyles } from '../useElementStyles';

const WIDEST = 700;

type Props = { startupRequest: StartupRequest; onClose: () => void };

/** The question for consent over the welcome. Only an answer closes it. */
export function ConsentDialog({ startupRequest, onClose }: Props) {
  const dispatch = useAppDispatch();
  const look = useElementStyles();
  const pageColor = useListingMainBgndColor();
  const { width, height } = useWindowDimensions();
  const isOnPlatform = startupRequest.type === 'traffective';
  // A window 1000 wide gets margins of 150, which leaves 700. One 390 wide gets 8 or 12, which
  // leaves 374 or 366.
  const margin = width > WIDEST ? (width - WIDEST) / 2 : isOnPlatform ? 8 : 12;
  // The 32 are the two vertical margins of `frame`; the banner is given 32 less again.
  const size = { width: width - 2 * margin, height: height - (isOnPlatform ? 32 : 64) };
  const frame = { marginHorizontal: margin, marginVertical: 16 };
  // An answer also clears the flag for the banner in the store. Postponing calls `onClose`
  // directly, so the flag stays and the question remains open.
  const close = () => {
    dispatch(setShowConsentBanner(false));
    onClose();
  };
  // `onRequestClose` does nothing on purpose: Android's back button must not pass for an answer.
  return (
    <Modal
      visible
      transparent
      animationType="slide"
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={() => {}}
    >
      {isOnPlatform ? (
        <View style={[styles.box, frame]}>
          <ConsentTraffective
            domain={startupRequest.domain}
            showForce
            winDims={size}
            screenClose={close}
            onPostpone={onClose}
          />
        </View>
      ) : (
        <ScrollView style={{ backgroundColor: look.background(startupRequest.mainframe, pageColor) }}>
          <View style={[styles.box, frame]}>
            <ConsentBanner
              startupRequest={startupRequest}
              showButtons
              externalLinks
              winDims={size}
              screenClose={close}
            />
          </View>
        </ScrollView>
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({ box: { borderRadius: 12, overflow: 'hidden' } });
