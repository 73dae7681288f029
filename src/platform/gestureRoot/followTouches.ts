import type { GestureResponderEvent } from 'react-native';

/** The properties of a view that tells of every finger on it, and takes none away. */
export function followTouches(onHold: (isHeld: boolean) => void) {
  const follow = ({ nativeEvent }: GestureResponderEvent) => onHold(nativeEvent.touches.length > 0);
  return { onTouchStart: follow, onTouchEnd: follow, onTouchCancel: follow };
}
