/*
 * Keeps navigation as one list of screens in module state and draws nothing itself. Opening a
 * screen or going back replaces that list and tells the listeners, whereupon the hooks read it
 * anew. The navigation objects differ just in the name under which they store header options, and
 * all of them move the same list.
 */
import { createContext, type ReactNode, useContext, useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/listeners';

type Screen = { name: string; params?: object };
type Options = { headerLeft?: (place: { canGoBack: boolean }) => ReactNode; headerRight?: () => ReactNode };

export const TABS = 'MainNavigator';

/** What lies over the tabs, the uppermost last. */
let screens: readonly Screen[] = [];
const headers = new Map<string, Options>();
const changes = createListeners<void>();

function show(next: readonly Screen[]): void {
  screens = next;
  changes.tell();
}

/** A screen that is open already comes up with what is new for it. */
export function openScreen(screen: Screen): void {
  // With A and B open, opening A gives B, A, so no name stands here twice. Opening the tabs
  // empties the list.
  show(screen.name === TABS ? [] : [...screens.filter(({ name }) => name !== screen.name), screen]);
}

export const goBack = () => show(screens.slice(0, -1));
export const getScreens = () => screens;
export const useScreens = () => useSyncExternalStore(changes.add, getScreens);
export const useHeader = (name: string) => useSyncExternalStore(changes.add, () => headers.get(name));

export const CommonActions = { navigate: (name: string, params?: object): Screen => ({ name, params }) };

export const createNavigation = (name: string) => ({
  getParent: () => undefined,
  getState: () => ({ routes: screens }),
  canGoBack: () => screens.length > 0,
  goBack,
  dispatch: openScreen,
  navigate: (screen: string, params?: object) => openScreen({ name: screen, params }),
  addListener: () => () => {},
  setOptions(options: Options) {
    // A new object, since useSyncExternalStore compares by identity and would miss a change made
    // in place. Options set earlier stay unless they are given again.
    headers.set(name, { ...headers.get(name), ...options });
    changes.tell();
  },
});

export const ScreenContext = createContext({ name: TABS, navigation: createNavigation(TABS) });
export const useNavigation = () => useContext(ScreenContext).navigation;
export function useIsFocused(): boolean {
  const { name } = useContext(ScreenContext);
  // An empty list means that the tabs have the focus.
  return (useScreens().at(-1)?.name ?? TABS) === name;
}
export const createNavigationContainerRef = () => ({ isReady: () => false });
