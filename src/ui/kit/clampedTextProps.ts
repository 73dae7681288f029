import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export type ClampedTextProps = {
  /** Most lines shown; all when undefined. */
  lines?: number;
  style?: StyleProp<TextStyle>;
  allowFontScaling?: boolean;
  /** Called when the text has more lines than are shown. */
  onCut: () => void;
  children: ReactNode;
};
