import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type GestureRootProps = {
  style: StyleProp<ViewStyle>;
  /** Told whenever the reader takes hold of what is on the screen, and when they let go. */
  onHold: (isHeld: boolean) => void;
  children: ReactNode;
};
