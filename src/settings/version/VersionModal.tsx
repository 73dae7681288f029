/*
 * Wraps the version table in a bordered box inside a dialog and hands the closing on to the
 * caller, who also decides when it is shown.
 */
import { StyleSheet, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { Dialog } from '@/ui/kit/Dialog';
import { useListingAreaBgndColor, useListingBorderColor } from '@/ui/look/listingColors';
import { SettingsVersionInfo } from './SettingsVersionInfo';

/**
 * Used for the box and for the table in it, so that both change together.
 */
const WIDTH = 360;

/** The version table over the screen, closed by any tap. */
export function VersionModal({ onDismiss }: { onDismiss: () => void }) {
  const backgroundColor = useListingAreaBgndColor();
  const borderColor = useListingBorderColor();
  return (
    <Dialog name={locale('settings.info.title')} onDismiss={onDismiss}>
      <View style={[styles.box, { backgroundColor, borderColor }]}>
        <SettingsVersionInfo width={WIDTH} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  box: { width: WIDTH, borderWidth: 0.5, borderStyle: 'solid', borderRadius: 10, alignItems: 'center' },
});
