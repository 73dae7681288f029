import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { screenTestID } from '@/ui/kit/testIds';
import { useListingLabelColor, useListingMainBgndColor } from '@/ui/look/listingColors';

/** Stands in for a screen that this version of the app doesn't have. */
export function NotAvailableScreen() {
  const backgroundColor = useListingMainBgndColor();
  const color = useListingLabelColor();
  return (
    <View style={[styles.screen, { backgroundColor }]} {...screenTestID('not_available')}>
      <Text style={[styles.text, { color }]}>{locale('shell.notAvailable')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { fontSize: 17, textAlign: 'center' },
});
