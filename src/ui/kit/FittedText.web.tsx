import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { FittedTextProps } from './fittedTextProps';

/** Browsers cut a line that is too long, so its size is worked out here. */
export function FittedText({ isFitted = false, lines, style, children }: FittedTextProps) {
  const ref = useRef<Text>(null);
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};

  // biome-ignore lint/correctness/useExhaustiveDependencies: another text needs another size
  useLayoutEffect(() => {
    const line: unknown = ref.current;
    if (!isFitted || !(line instanceof HTMLElement)) return;
    const fit = () => {
      if (!line.clientWidth) return;
      line.style.fontSize = `${fontSize}px`;
      // Whole points would do for neither: half a point too much cuts the line.
      const text = document.createRange();
      text.selectNodeContents(line);
      const [needed, room] = [text, line].map((part) => part.getBoundingClientRect().width);
      if (needed && room && needed > room)
        line.style.fontSize = `${Math.floor((fontSize * room * 10) / needed) / 10}px`;
    };
    fit();
    // The device is turned, or the publisher's font arrives.
    const observer = new ResizeObserver(fit);
    observer.observe(line);
    return () => observer.disconnect();
  }, [isFitted, fontSize, children]);

  return (
    <Text ref={ref} numberOfLines={isFitted ? 1 : lines} style={style}>
      {children}
    </Text>
  );
}
