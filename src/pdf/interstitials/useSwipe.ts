import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** A finger that has moved this far sideways turns the page. */
const WAY = 24;

/** For a view over the pages: a swipe that begins on it turns them all the same. Taps go to what lies inside. */
export function useSwipe(onTurn: (step: 1 | -1) => void) {
  const start = useRef({ x: 0, y: 0 });
  const wayOf = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => ({
    x: pageX - start.current.x,
    y: pageY - start.current.y,
  });
  return {
    onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
      start.current = { x: pageX, y: pageY };
      return false;
    },
    onMoveShouldSetResponder: (event: GestureResponderEvent) => {
      const { x, y } = wayOf(event);
      return Math.abs(x) > WAY && Math.abs(x) > Math.abs(y);
    },
    onResponderGrant: (event: GestureResponderEvent) => onTurn(wayOf(event).x < 0 ? 1 : -1),
  };
}
