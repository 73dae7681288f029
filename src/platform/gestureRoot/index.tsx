import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { followTouches } from './followTouches';
import type { GestureRootProps } from './types';

/** Stands around everything that readers swipe or drag. */
export const GestureRoot = ({ onHold, ...props }: GestureRootProps) => (
  <GestureHandlerRootView {...props} {...followTouches(onHold)} />
);
