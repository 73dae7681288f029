import { StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { TGButton } from '@/ui/kit/TGButton';
import { screenTestID } from '@/ui/kit/testIds';
import { useDefaultColors } from '@/ui/look/useDefaultColors';

/** Stands in for what an error has broken, with a way on. */
export function ErrorNotice({ onContinue }: { onContinue: () => void }) {
  const { bgndMainColor, textColor } = useDefaultColors();
  return (
    <View style={[styles.screen, { backgroundColor: bgndMainColor }]} {...screenTestID('error')}>
      <Text accessibilityRole="header" style={[styles.title, { color: textColor }]}>
        {locale('shell.error.title')}
      </Text>
      <Text style={[styles.text, { color: textColor }]}>{locale('shell.error.text')}</Text>
      <TGButton text={locale('shell.error.continue')} width={200} testId="error_continue" onPress={onContinue} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 16 },
  title: { fontSize: 20, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center', maxWidth: 420 },
});
