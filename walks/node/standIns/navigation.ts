import { useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/listeners';

type Screen = { name: string; params?: object };

/** An edition that lies over the tabs. Readers leave all other screens at once. */
let edition: Screen | undefined;
const changes = createListeners<void>();

function show(next: Screen | undefined): void {
  edition = next;
  changes.tell();
}

export const closeEdition = () => show(undefined);
export const useOpenEdition = () => useSyncExternalStore(changes.add, () => edition);

export const CommonActions = { navigate: (name: string, params?: object): Screen => ({ name, params }) };

const navigation = {
  getParent: () => undefined,
  dispatch(screen: Screen) {
    if (screen.name === 'PDFViewScreen') show(screen);
    if (screen.name === 'MainNavigator') show(undefined);
  },
};
export const useNavigation = () => navigation;
export const useIsFocused = () => useOpenEdition() === undefined;
export const createNavigationContainerRef = () => ({ isReady: () => false });
