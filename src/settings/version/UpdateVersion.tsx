/*
 * Shows a modal box that names the installed and the offered version and gives the reader two ways
 * on: to the store, or staying with this version. Both ways, and closing the modal itself, end in
 * the caller's dismiss. The box has no open state of its own and is visible as long as it is
 * rendered, so the caller has to take it away then.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useConfig } from '@/config/accessors/configValue';
import { getEnvVersion } from '@/foundation/buildValues';
import { applog } from '@/foundation/log/applog';
import { locale } from '@/foundation/texts/locale';
import { DismissibleModal } from '@/ui/kit/DismissibleModal';
import { TGButton } from '@/ui/kit/TGButton';
import { useListingAreaBgndColor, useListingLabelColor, useListingLightLabelColor } from '@/ui/look/listingColors';
import { openStore } from './openStore';

const log = applog.extend('UpdateVersion');

/** Invites the reader to fetch a newer app from the store. */
export function UpdateVersion({ remoteVers, dismiss }: { remoteVers: string; dismiss: () => void }) {
  const store = useConfig('versioncheck.androidStore');
  const { width } = useWindowDimensions();
  const backgroundColor = useListingAreaBgndColor();
  const color = useListingLabelColor();
  const lightColor = useListingLightLabelColor();
  // The replacements are functions because replaceAll would read signs such as $& in a plain
  // replacement string as patterns. This way the versions go into the text exactly as they are.
  const text = locale('updateVersion.textAndroid')
    .replaceAll('%OLDVERS%', () => getEnvVersion())
    .replaceAll('%NEWVERS%', () => remoteVers);
  // The reason goes to the log alone; the caller can't tell cancelling from keeping the version.
  const end = (reason: string) => {
    log.info(reason);
    dismiss();
  };
  // Doesn't wait for the store to open. openStore logs a failure itself, so the box closes in that
  // case too.
  const update = () => {
    log.info(`to the store: ${store}`);
    openStore(store);
    dismiss();
  };
  // The box leaves 16 on either side of a narrow window and stops growing at 450: a width of 390
  // gives 358, a width of 800 gives 450.
  return (
    <DismissibleModal
      visible
      transparent
      animationType="slide"
      duration={150}
      supportedOrientations={['portrait', 'landscape']}
      onDismiss={() => end('update cancelled')}
    >
      <View style={[styles.box, { backgroundColor, width: Math.min(450, width - 32) }]}>
        <Text role="heading" style={[styles.title, { color }]}>
          {locale('updateVersion.title')}
        </Text>
        <Text style={[styles.text, { color: lightColor }]}>{text}</Text>
        <TGButton
          text={locale('updateVersion.update')}
          width={250}
          padding={4}
          marginBottom={16}
          testId="version_update"
          onPress={update}
        />
        <TGButton
          text={locale('updateVersion.keep')}
          width={250}
          padding={4}
          marginBottom={20}
          testId="version_keep"
          onPress={() => end('the reader keeps this version')}
        />
      </View>
    </DismissibleModal>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 8, paddingHorizontal: 16, alignItems: 'center' },
  title: { fontSize: 20, fontWeight: 'bold', textAlign: 'center', paddingVertical: 20, paddingHorizontal: 16 },
  text: { fontSize: 14, fontWeight: '500', textAlign: 'center', paddingHorizontal: 16, paddingBottom: 20 },
});
