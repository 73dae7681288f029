import type { View } from '../../app';
import type { createTouches } from './touches';

/** What would be on the screens now, with the ways to touch it. */
type Shown = Pick<View, 'tabs' | 'bookmarks'> & {
  /** As soon as there are screens. */
  touch?: ReturnType<typeof createTouches>;
  home?: View['home'] & { open(): void; remove(): void };
  reader?: View['reader'] & {
    turn(step: number): void;
    close(): void;
    /** Gives the article's id. */
    bookmark(): string | undefined;
  };
};

export const shown: Shown = { tabs: [], bookmarks: [] };
