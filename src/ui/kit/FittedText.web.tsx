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
    if (!isFitted || !(line instanceof HTMLElement)) return;
    line.style.fontSize = `${fontSize}px`;
    if (line.scrollWidth <= line.clientWidth || !line.clientWidth) return;
    line.style.fontSize = `${Math.floor((fontSize * line.clientWidth * 10) / line.scrollWidth) / 10}px`;
  }, [isFitted, fontSize, children, width]);

  return (
    <Text ref={ref} numberOfLines={isFitted ? 1 : lines} style={style}>
      {children}
    </Text>
  );
}
