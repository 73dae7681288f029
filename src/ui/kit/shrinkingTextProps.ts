import type { TextStyle } from 'react-native';

export type ShrinkingTextProps = {
  /** The size that the text has where it fits. */
  style: TextStyle;
  /** Most lines; they all get smaller until they fit. */
  lines: number;
  /** Room for the lines, in points. */
  height: number | undefined;
  ellipsizeMode: 'head' | 'tail';
  allowFontScaling: boolean;
  children: string;
};

/** Smaller letters nobody reads. */
const SMALLEST = 8;

/** The next smaller size of a text's letters; nothing when they are as small as they may get. */
export const nextFontSize = (size: number): number | undefined =>
  size > SMALLEST ? Math.max(size - 1, SMALLEST) : undefined;

/** The style with letters of another size, and lines as far apart in proportion. */
export const withFontSize = (style: TextStyle, fontSize: number): TextStyle => ({
  ...style,
  fontSize,
  ...(style.lineHeight && { lineHeight: (style.lineHeight * fontSize) / (style.fontSize || fontSize) }),
});
