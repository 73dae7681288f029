/*
 * Draws a switch with its text beside it; the state belongs to the caller, who gets `onToggle`
 * from a press on either.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import { TGSwitch } from '@/ui/kit/TGSwitch';
import { buttonTestID } from '@/ui/kit/testIds';

type Props = { isOn: boolean; color: string; onToggle: () => void };

/** Lets the reader put a message aside for good. The text switches too. */
export function SuppressSwitch({ isOn, color, onToggle }: Props) {
  const text = locale('messages.suppress_list_message');
  // The outer area is hidden from screen readers and the tab order, so they meet one control, the
  // labelled switch, instead of two that do the same.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onToggle} style={styles.field} {...buttonTestID('suppress')}>
      <TGSwitch label={text} value={isOn} onChange={onToggle} />
      <Text style={[styles.text, { color }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  field: { minHeight: 44, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { fontSize: 14, flexShrink: 1 },
});
