/*
 * Fills its space with a centred line of text, under a spinner as long as there is no problem to
 * tell. It decides nothing itself: the caller passes the problem as finished text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { ActivityIndicator } from '@/ui/kit/ActivityIndicator';
import { useActivityColor, useListingAreaBgndColor, useListingLabelColor } from '@/ui/look/listingColors';
import { useAppColorScheme } from '@/ui/look/useAppColorScheme';

/** Stands where pages will be, or says why they don't come. */
export function ActivityLoadingPages({ problem }: { problem?: string }) {
  const color = useListingLabelColor(useAppColorScheme() === 'dark' ? '#f0f0f0' : 'gray');
  const activityColor = useActivityColor();
  // An undefined problem means still loading: the spinner turns and the initial text is used. A
  // text takes the place of both.
  return (
    <View style={[styles.view, { backgroundColor: useListingAreaBgndColor() }]}>
      {problem ? null : <ActivityIndicator size="large" color={activityColor} />}
      <Text allowFontScaling={false} style={[styles.text, { color }]}>
        {problem ?? locale('pdf.init')}
      </Text>
    </View>
  );
}

/**
 * With 60 kept free on both sides, a width of 360 leaves 240 for the text; from 520 on the limit
 * of 400 holds.
 */
const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // Between the buttons that turn pages.
  text: { maxWidth: 400, marginTop: 10, marginHorizontal: 60, fontSize: 16, lineHeight: 22, textAlign: 'center' },
});
