/*
 * Derives the app's state from the visibility of the browser tab, so 'inactive' never occurs here.
 */
import type { AppStateEvents } from './types';

export const appStateEvents: AppStateEvents = {
  current: () => (document.visibilityState === 'visible' ? 'active' : 'background'),
  onChange(listener) {
    // The browser's event doesn't carry the new state, so it is read from the document.
    const tell = () => listener(appStateEvents.current());
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
  // Browsers tell nobody when memory runs short.
  onMemoryWarning: () => () => {},
};
