/*
 * Shows a message from its caller in a dialog with a warning icon and a single button. It keeps no
 * state of its own: dismissing the dialog and pressing the button both run the same onClose, so
 * the caller decides when it goes away.
 */
import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { Dialog } from '@/ui/kit/Dialog';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { TGButton } from '@/ui/kit/TGButton';
import { modalTestID } from '@/ui/kit/testIds';
import { useListingAreaBgndColor, useListingLabelColor } from '@/ui/look/listingColors';

/** Tells why there is no mail. */
export function FeedbackModal({ errormsg, onClose }: { errormsg: string; onClose: () => void }) {
  const backgroundColor = useListingAreaBgndColor();
  const color = useListingLabelColor();
  return (
    <Dialog name={locale('global.info')} onDismiss={onClose}>
      <View style={[styles.box, { backgroundColor }]}>
        <IconViewConfig name="warning" size={28} color="orange" />
        <Text role="alert" style={[styles.text, { color }]}>
          {errormsg}
        </Text>
        <View {...modalTestID('cancel')}>
          <TGButton text={locale('global.cancel')} width={120} onPress={onClose} />
        </View>
      </View>
    </Dialog>
  );
}

/**
 * Neither style names a colour, because both depend on the look and are merged in at render time.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 10, padding: 20, gap: 16, maxWidth: 340, margin: 16, alignItems: 'center' },
  text: { fontSize: 17, lineHeight: 23, textAlign: 'center' },
});
