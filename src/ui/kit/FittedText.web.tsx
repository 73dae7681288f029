import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, useWindowDimensions } from 'react-native';
import type { FittedTextProps } from './fittedTextProps';

/** Browsers cut a line that is too long, so its size is worked out here. */
export function FittedText({ isFitted = false, lines, style, children }: FittedTextProps) {
  const ref = useRef<Text>(null);
  const { width } = useWindowDimensions();
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};

  // biome-ignore lint/correctness/useExhaustiveDependencies: another text or window needs another size
  useLayoutEffect(() => {
    const line: unknown = ref.current;
    if (!isFitted || !(line instanceof HTMLElement) || !line.clientWidth) return;
    line.style.fontSize = `${fontSize}px`;
    // Whole points would do for neither: half a point too much cuts the line.
    const text = document.createRange();
    text.selectNodeContents(line);
    const [needed, room] = [text, line].map((part) => part.getBoundingClientRect().width);
    if (needed && room && needed > room) line.style.fontSize = `${Math.floor((fontSize * room * 10) / needed) / 10}px`;
  }, [isFitted, fontSize, children, width]);

  return (
    <Text ref={ref} numberOfLines={isFitted ? 1 : lines} style={style}>
      {children}
    </Text>
  );
}
