import type { ReactNode, Ref } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';

/** Smallest size that a finger hits without aiming. */
export const COMFORTABLE_SIZE = 44;

type Props = Omit<PressableProps, 'children' | 'style' | 'hitSlop'> & {
  ref?: Ref<View>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Touches this far outside count too. */
  hitSlop?: number;
  /** Give the height (or the smaller side) of what is drawn, and the touch area grows to a comfortable size. */
  size?: number;
};

/** A button for the given content: dims while pressed and reaches beyond what is drawn. */
export function PressArea({ children, style, hitSlop, size = COMFORTABLE_SIZE, ...props }: Props) {
  // Browsers know states by these names only.
  const { selected, expanded, busy, checked } = props.accessibilityState ?? {};
  const isPlainButton = (props.accessibilityRole ?? 'button') === 'button';
  const margin = Math.max(hitSlop ?? 0, (COMFORTABLE_SIZE - size) / 2);
  return (
    <Pressable
      accessibilityRole="button"
      {...(isPlainButton ? { 'aria-current': selected } : { 'aria-selected': selected })}
      aria-expanded={expanded}
      aria-busy={busy}
      aria-checked={checked}
      {...props}
      hitSlop={margin}
      style={({ pressed }) => [style, pressed && { opacity: 0.4 }]}
    >
      {Platform.OS === 'web' && margin > 0 ? <View style={outside(margin)} /> : null}
      {children}
    </Pressable>
  );
}

/** Browsers know no hit slop. */
const outside = (margin: number): ViewStyle => ({
  position: 'absolute',
  top: -margin,
  bottom: -margin,
  left: -margin,
  right: -margin,
});
