import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { useActivityColor, useListingAreaBgndColor, useListingLabelColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';

/** Stands where pages will be. */
export function ActivityLoadingPages() {
  const color = useListingLabelColor(useAppColorScheme() === 'dark' ? '#f0f0f0' : 'gray');
  return (
    <View style={[styles.view, { backgroundColor: useListingAreaBgndColor() }]}>
      <ActivityIndicator size="large" color={useActivityColor()} />
      <Text allowFontScaling={false} style={[styles.text, { color }]}>
        {locale('pdf.init')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: 10, fontSize: 16, textAlign: 'center' },
});
