import type { GestureResponderEvent } from 'react-native';

/**
 * Notices pulls of pages that can't follow. Spread `touches` into the scroll view, and call the others when it is
 * dragged, moves and is let go.
 */
export type UsePull = (
  isHorizontal: boolean,
  onPull: () => void,
) => {
  touches: {
    onTouchStart?: (event: GestureResponderEvent) => void;
    onTouchEnd?: (event: GestureResponderEvent) => void;
  };
  begin: () => void;
  move: () => void;
  end: () => void;
};
