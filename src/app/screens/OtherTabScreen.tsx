/*
 * Shows a notice in place of the app and offers a button that calls onTakeOver, which the parent
 * supplies. Once mounted, it looks for the link that the app was opened with and tries to hand it
 * over; the outcome picks one of two texts.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { links } from '@/platform/links';
import { buttonTestID } from '@/ui/kit/testIds';
import { StartNotice } from './StartNotice';

/** Stands where the app would be while it runs in another tab. A link goes to that one. */
export function OtherTabScreen({ onTakeOver }: { onTakeOver: () => void }) {
  const [isLinkTaken, setIsLinkTaken] = useState(false);

  // Runs once per mount. No link counts as false, and a failed lookup or handover is swallowed, so
  // in both cases the plain text stays.
  useEffect(() => {
    links
      .initial()
      .then((link) => (link ? links.handOver(link) : false))
      .then(setIsLinkTaken, () => {});
  }, []);

  return (
    <StartNotice
      name="other_tab"
      title={locale('shell.otherTab.title')}
      text={locale(isLinkTaken ? 'shell.otherTab.linkText' : 'shell.otherTab.text')}
    >
      <Pressable accessibilityRole="button" onPress={onTakeOver} style={styles.button} {...buttonTestID('take_over')}>
        <Text style={styles.label}>{locale('shell.otherTab.takeOver')}</Text>
      </Pressable>
    </StartNotice>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: 10, paddingHorizontal: 24, paddingVertical: 12, borderRadius: 6, backgroundColor: '#30577a' },
  label: { fontSize: 16, fontWeight: '600', color: '#fff' },
});
