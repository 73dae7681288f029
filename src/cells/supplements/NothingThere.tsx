/*
 * Fills its parent with a centred notice in the label colour of listings, for a supplements cell
 * whose list has arrived but is empty.
 */
import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { useListingLabelColor } from '@/ui/look/listingColors';

/** Says that there are no supplements or brochures. */
export function NothingThere() {
  const color = useListingLabelColor();
  return (
    <View style={styles.notice}>
      <Text style={[styles.text, { color }]}>{locale('supplements.notavailable')}</Text>
    </View>
  );
}

/**
 * Without flex the notice would be only as high as its text and could not stand in the middle.
 */
const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 18, fontStyle: 'italic', textAlign: 'center' },
});
