import { useState } from 'react';
import { Text } from 'react-native';
import { nextFontSize, type ShrinkingTextProps, withFontSize } from './shrinkingTextProps';

/** Makes its letters smaller, step by step, until the lines that it may have fit into its height. */
export function ShrinkingText({ style, lines, height, children, ...text }: ShrinkingTextProps) {
  const room = `${style.fontSize} ${height} ${lines} ${children}`;
  const [fitted, setFitted] = useState<{ room: string; size: number }>();
  const fontSize = fitted?.room === room ? fitted.size : (style.fontSize ?? 12);
  return (
    <Text
      {...text}
      numberOfLines={lines}
      style={[withFontSize(style, fontSize), { includeFontPadding: false }]}
      onTextLayout={({ nativeEvent }) => {
        const last = nativeEvent.lines[lines - 1];
        const size = last && height && last.y + last.height > height ? nextFontSize(fontSize) : undefined;
        if (size) setFitted({ room, size });
      }}
    >
      {children}
    </Text>
  );
}
