/*
 * Puts a yes/no question into a `Dialog` and hands the answer to its parent. It keeps no state and
 * deletes nothing itself: the parent mounts it while it is asking and has to unmount it from
 * either callback. The no button and the dialog's own dismissal share `onDismiss`, so leaving
 * counts as a no.
 */
import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { Dialog } from '@/ui/kit/Dialog';
import { TGButton } from '@/ui/kit/TGButton';
import { modalTestID } from '@/ui/kit/testIds';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';
import { useDefaultColors } from '@/ui/look/useDefaultColors';

type Props = { onDelete: () => void; onDismiss: () => void };

/** Asks before an edition is taken off the device. */
export function PublicationViewModal({ onDelete, onDismiss }: Props) {
  const isDark = useAppColorScheme() === 'dark';
  const { bgndAreaColor } = useDefaultColors();
  // Text and box colour switch on the same flag and must stay paired: light text on the themed
  // background when dark, black on white for any other scheme value.
  const color = isDark ? '#f0f0f0' : '#000';
  const button = { width: 100, borderWidth: 1, padding: 4 };
  return (
    <Dialog name={locale('publications.titleRemoveEdition')} onDismiss={onDismiss}>
      <View style={[styles.box, { backgroundColor: isDark ? bgndAreaColor : '#fff' }]} {...modalTestID('container')}>
        <Text style={[styles.title, { color }]}>{locale('publications.titleRemoveEdition')}</Text>
        <Text style={[styles.text, { color }]}>{locale('publications.textRemoveEdition')}</Text>
        <View style={styles.buttons}>
          <TGButton {...button} text={locale('global.yes')} testId="remove_yes" onPress={onDelete} />
          <TGButton {...button} text={locale('global.no')} testId="remove_no" onPress={onDismiss} />
        </View>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  box: { maxWidth: 400, margin: 20, padding: 20, borderRadius: 4 },
  title: { fontSize: 18, fontWeight: 'bold' },
  text: { fontSize: 16, marginTop: 20 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 30, marginTop: 20 },
});
