import type { ViewProps } from 'react-native';
import type { MoveKeys } from './useMoveKeys';

const steps: Record<string, 1 | -1> = { ArrowUp: -1, ArrowDown: 1 };

/** Moves the row that has the focus with the arrow keys. */
export const useMoveKeys: MoveKeys = (move) => {
  const onKeyDown = (event: KeyboardEvent) => {
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    move(step);
  };
  return { tabIndex: 0, onKeyDown } as ViewProps;
};
