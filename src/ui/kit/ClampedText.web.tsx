/*
 * Cuts a text to a number of lines in the browser and calls `onCut` when some of it is hidden,
 * which the element's own heights tell.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Text } from 'react-native';
import type { ClampedTextProps } from './clampedTextProps';

/**
 * Both heights are rounded to whole pixels, so a difference of one doesn't count: 73 against 72 is
 * uncut, 74 is cut.
 */
const isCut = (node: unknown) => node instanceof HTMLElement && node.scrollHeight > node.clientHeight + 1;

export function ClampedText({ lines, style, onCut, children }: ClampedTextProps) {
  const text = useRef<Text>(null);
  // Calls the latest `onCut` without making it a dependency, so a new callback doesn't restart the
  // observer.
  const tell = useEffectEvent(onCut);

  useEffect(() => {
    const node: unknown = text.current;
    if (lines === undefined || !(node instanceof HTMLElement)) return;
    // The observer also reports once when it starts, which covers the first measurement.
    const observer = new ResizeObserver(() => {
      if (isCut(node)) tell();
    });
    observer.observe(node);
    return () => observer.disconnect();
  }, [lines]);

  return (
    <Text ref={text} style={style} numberOfLines={lines}>
      {children}
    </Text>
  );
}
