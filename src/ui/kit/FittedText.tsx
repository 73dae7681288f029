/*
 * Draws a text on one line that the system shrinks to fit, or at its own size on at most `lines`
 * lines.
 */
import { Text } from 'react-native';
import type { FittedTextProps } from './fittedTextProps';

export function FittedText({ isFitted = false, lines, style, children }: FittedTextProps) {
  return (
    <Text allowFontScaling={false} numberOfLines={isFitted ? 1 : lines} adjustsFontSizeToFit={isFitted} style={style}>
      {children}
    </Text>
  );
}
