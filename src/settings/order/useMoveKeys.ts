import type { AccessibilityActionEvent, ViewProps } from 'react-native';

export type MoveKeys = (move: (step: 1 | -1) => void) => ViewProps;

const actions = [{ name: 'increment' }, { name: 'decrement' }];

/** Moves a row without dragging: with the gestures of the screen reader. "Increment" is a swipe upwards. */
export const useMoveKeys: MoveKeys = (move) => ({
  accessibilityActions: actions,
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => {
    if (nativeEvent.actionName === 'increment') move(-1);
    if (nativeEvent.actionName === 'decrement') move(1);
  },
});
