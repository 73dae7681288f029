import type { AppStore } from '@/store/types';
import type { View } from '../../app';
import type { createTouches } from './touches';

/** What screens would show that aren't drawn, and the ways to touch them. */
type Shown = Pick<View, 'tabs' | 'bookmarks'> & {
  store?: AppStore;
  /** As soon as there are screens. */
  touch?: ReturnType<typeof createTouches>;
};

export const shown: Shown = { tabs: [], bookmarks: [] };
