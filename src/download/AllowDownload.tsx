/*
 * Shows a dialog that lets the reader allow or refuse an edition's download over mobile data. The
 * component downloads nothing: each button dispatches answerAllowDownload with its choice, which
 * records the answer in the store and closes the dialog. Dismissing it, or gaining Wi-Fi, merely
 * lowers the flag that shows it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { useAppDispatch } from '@/store/hooks';
import { setShowAllowDownload } from '@/store/slices/session';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { Dialog } from '@/ui/kit/Dialog';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { TGButton } from '@/ui/kit/TGButton';
import { modalTestID } from '@/ui/kit/testIds';
import { useListingAreaBgndColor, useListingIconColor, useListingLabelColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useReaction } from '@/ui/useReaction';
import { answerAllowDownload, type MobileDataAnswer } from './answerAllowDownload';

/** Asks whether an edition may be downloaded over mobile data. The loaders act on the answer in the store. */
export function AllowDownload() {
  const dispatch = useAppDispatch();
  const isDark = useAppColorScheme() === 'dark';
  const iconColor = useListingIconColor(isDark ? '#e0e0e0' : '#7f7f7f');
  const color = useListingLabelColor(isDark ? '#e0e0e0' : '#5f5f5f');
  const backgroundColor = useListingAreaBgndColor();

  // While the network state is still unknown this is false, so the dialog stays open.
  const hasWifi = useNetInfo()?.wifiConnect === true;
  useReaction('close over Wi-Fi, where nothing is to be asked', [hasWifi], () => {
    // Closes without recording an answer, so no permission is granted here.
    if (hasWifi) dispatch(setShowAllowDownload(false));
  });

  // Takes the choice first and returns the press handler, so that rendering the buttons dispatches
  // nothing.
  const answer = (choice: MobileDataAnswer) => () => dispatch(answerAllowDownload(choice));
  // Shared by the three buttons, so that they stay equally wide; it is spread first, and props
  // that follow add to it.
  const button = { width: 280, borderWidth: 1, marginBottom: 10 };

  // onDismiss differs from the cancel button: it hides the dialog but leaves allowDownloadShowed
  // as it was, whereas 'no' sets it.
  return (
    <Dialog name={locale('allowDownload.title')} onDismiss={() => dispatch(setShowAllowDownload(false))}>
      <View
        style={[styles.card, { backgroundColor, borderColor: isDark ? 'gray' : 'lightgray' }]}
        {...modalTestID('allowDownload')}
      >
        <View style={styles.titleRow}>
          <IconViewConfig name="device" size={22} color={iconColor} />
          <Text allowFontScaling={false} style={[styles.title, { color }]}>
            {locale('allowDownload.title')}
          </Text>
        </View>
        <Text allowFontScaling={false} style={[styles.text, { color }]}>
          {locale('allowDownload.text')}
        </Text>
        <TGButton {...button} lines={2} text={locale('allowDownload.confirm')} onPress={answer('once')} />
        <TGButton
          {...button}
          lines={2}
          height={55}
          text={locale('allowDownload.confirmAlways')}
          onPress={answer('always')}
        />
        <TGButton {...button} text={locale('allowDownload.cancel')} onPress={answer('no')} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: 370, alignItems: 'center', padding: 20, borderWidth: StyleSheet.hairlineWidth, borderRadius: 12 },
  titleRow: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  title: { fontSize: 20, fontWeight: 'bold', marginLeft: 10 },
  text: { fontSize: 16, textAlign: 'center', marginBottom: 20 },
});
