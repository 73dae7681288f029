import { useLayoutEffect, useRef } from 'react';
import { Text } from 'react-native';
import { nextFontSize, type ShrinkingTextProps, withFontSize } from './shrinkingTextProps';

/** Where the given line of a text ends, in points from its top; nothing when it has fewer lines. */
function endOfLine(node: HTMLElement, line: number): number | undefined {
  const range = document.createRange();
  range.selectNodeContents(node);
  const ends = new Map([...range.getClientRects()].map(({ top, bottom }) => [Math.round(top), bottom]));
  const end = [...ends.values()][line - 1];
  return end === undefined ? undefined : end - node.getBoundingClientRect().top;
}

/** Browsers don't tell of lines, so they are measured here, before anybody sees the text. */
export function ShrinkingText({ style, lines, height, children, ellipsizeMode, ...text }: ShrinkingTextProps) {
  const ref = useRef<Text>(null);
  const { fontSize = 12, lineHeight } = style;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another text needs another size
  useLayoutEffect(() => {
    const node: unknown = ref.current;
    if (!(node instanceof HTMLElement) || !height) return;
    for (let size: number | undefined = fontSize; size; size = nextFontSize(size)) {
      const smaller = withFontSize({ fontSize, lineHeight }, size);
      node.style.fontSize = `${smaller.fontSize}px`;
      if (smaller.lineHeight) node.style.lineHeight = `${smaller.lineHeight}px`;
      if ((endOfLine(node, lines) ?? 0) <= height) return;
    }
  }, [fontSize, lineHeight, lines, height, children]);

  return (
    <Text ref={ref} {...text} numberOfLines={lines} style={style}>
      {children}
    </Text>
  );
}
