import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { useListingLabelColor } from '@/ui/look/listingColors';

/** Stands in for what this version of the app doesn't have, as a cell or on a screen of its own. */
export function NotAvailable() {
  const color = useListingLabelColor();
  return (
    <View style={styles.place}>
      <Text style={[styles.text, { color }]}>{locale('shell.notAvailable')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 12 },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center', maxWidth: 300, opacity: 0.75 },
});
