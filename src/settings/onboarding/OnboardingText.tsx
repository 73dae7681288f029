/*
 * Draws a configured element as text, as a heading when it is the title. The element is of unknown
 * shape, so its text and alignment are read through helpers.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { member } from '@/config/look/element';
import { textOf } from '../textOf';
import { useElementStyles } from '../useElementStyles';
import { useBlockWidth } from './useBlockWidth';

/** A text of the welcome; nothing when there is none. */
export function OnboardingText({ element, isTitle = false }: { element: unknown; isTitle?: boolean }) {
  const look = useElementStyles();
  const width = useBlockWidth(element);
  const text = textOf(element);
  if (!text) return null;
  // Centred unless the element says otherwise. The cast only satisfies the type; other values pass
  // through unchanged.
  const place: StyleProp<TextStyle> = { alignSelf: (member(element, 'alignSelf') as 'center' | undefined) ?? 'center' };
  return (
    <Text
      role={isTitle ? 'heading' : undefined}
      style={[styles.text, look.text(element), look.spacing(element), place, { width }]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { flexShrink: 0 } });
