import { View } from 'react-native';

/** Browsers need nothing around gestures, and their library is a third of the app: it comes with the first of them. */
export const GestureRoot = View;
