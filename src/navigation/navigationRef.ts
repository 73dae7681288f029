import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootStackParams } from './routes';

/** The way to the screens for what has none of its own. */
export const navigationRef = createNavigationContainerRef<RootStackParams>();
