import { useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/listeners';

type Screen = { name: string; params?: object };

/** What lies over the tabs. */
let screen: Screen | undefined;
const changes = createListeners<void>();

export function openScreen(next: Screen | undefined): void {
  screen = next;
  changes.tell();
}
export const useOpenScreen = () => useSyncExternalStore(changes.add, () => screen);

export const CommonActions = { navigate: (name: string, params?: object): Screen => ({ name, params }) };
const navigation = { getParent: () => undefined, dispatch: openScreen };
export const useNavigation = () => navigation;
export const useIsFocused = () => useOpenScreen() === undefined;
export const createNavigationContainerRef = () => ({ isReady: () => false });
