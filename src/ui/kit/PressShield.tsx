import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** Keeps presses beside its controls from reaching what lies around it, such as a dialog that they would close. */
export const PressShield = ({ style, children }: Props) => (
  // Not accessible itself: a screen reader must reach the content.
  <Pressable accessible={false} tabIndex={-1} style={[{ cursor: 'auto' }, style]}>
    {children}
  </Pressable>
);
