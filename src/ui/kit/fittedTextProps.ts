import type { StyleProp, TextStyle } from 'react-native';

export type FittedTextProps = {
  /** Makes the text smaller where it would be cut. */
  isFitted?: boolean;
  /** Most lines; a fitted text has one. */
  lines?: number;
  style?: StyleProp<TextStyle>;
  children: string;
};
