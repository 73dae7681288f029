/*
 * Shows a title, a text and one button in the listing colours, and knows nothing of the error
 * itself. What going on means is up to the caller: ErrorBoundary renders its children again,
 * ErrorDialog closes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { TGButton } from '@/ui/kit/TGButton';
import { screenTestID } from '@/ui/kit/testIds';
import { useListingLabelColor, useListingMainBgndColor } from '@/ui/look/listingColors';

/** Stands in for what an error has broken, with a way on. */
export function ErrorNotice({ onContinue }: { onContinue: () => void }) {
  // This must render without failing: an error thrown here isn't caught by the boundary that shows
  // it, but goes on to the next one above.
  const backgroundColor = useListingMainBgndColor();
  const color = useListingLabelColor();
  return (
    <View style={[styles.screen, { backgroundColor }]} {...screenTestID('error')}>
      <Text accessibilityRole="header" style={[styles.title, { color }]}>
        {locale('shell.error.title')}
      </Text>
      <Text style={[styles.text, { color }]}>{locale('shell.error.text')}</Text>
      <TGButton text={locale('shell.error.continue')} width={200} testId="error_continue" onPress={onContinue} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 16 },
  title: { fontSize: 20, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center', maxWidth: 420 },
});
