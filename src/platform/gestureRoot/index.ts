import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Stands around everything that readers swipe or drag. */
export const GestureRoot = GestureHandlerRootView;
