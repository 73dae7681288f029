/*
 * Asks once for the link that the page was opened with and tries to hand it over, while a notice
 * in the default colours stands on the screen. Only the text depends on the outcome. The button
 * does nothing but call onTakeOver, so what taking over means is up to the caller.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { getDefaultColors } from '@/config/look/palette';
import { locale } from '@/foundation/texts/locale';
import { useDeviceColors } from '@/platform/deviceColors';
import { links } from '@/platform/links';
import { buttonTestID, screenTestID } from '@/ui/kit/testIds';

/** Stands where the app would be while it runs in another tab. A link goes to that one. */
export function OtherTabScreen({ onTakeOver }: { onTakeOver: () => void }) {
  // Whatever isn't 'dark', a missing answer included, gets the light palette.
  const { bgndMainColor, textColor } = getDefaultColors(useDeviceColors() === 'dark' ? 'dark' : 'light');
  const [isLinkTaken, setIsLinkTaken] = useState(false);

  // The empty list of dependencies keeps a later render from handing the same link over again.
  useEffect(() => {
    // No link counts as false, and a failure in either step ends in the empty handler; both leave
    // the ordinary text standing.
    links
      .initial()
      .then((link) => (link ? links.handOver(link) : false))
      .then(setIsLinkTaken, () => {});
  }, []);

  return (
    <View style={[styles.screen, { backgroundColor: bgndMainColor }]} {...screenTestID('other_tab')}>
      <Text accessibilityRole="header" style={[styles.title, { color: textColor }]}>
        {locale('shell.otherTab.title')}
      </Text>
      <Text style={[styles.text, { color: textColor }]}>
        {locale(isLinkTaken ? 'shell.otherTab.linkText' : 'shell.otherTab.text')}
      </Text>
      <Pressable accessibilityRole="button" onPress={onTakeOver} style={styles.button} {...buttonTestID('take_over')}>
        <Text style={styles.label}>{locale('shell.otherTab.takeOver')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 14 },
  title: { fontSize: 21, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center' },
  button: { marginTop: 10, paddingHorizontal: 24, paddingVertical: 12, borderRadius: 6, backgroundColor: '#30577a' },
  label: { fontSize: 16, fontWeight: '600', color: '#fff' },
});
