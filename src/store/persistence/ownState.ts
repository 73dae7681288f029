import type { RootState } from '../types';
import type { Members } from './recordText';

/**
 * The state as far as the app has made it by itself: its defaults, and what it has filled in since. Whatever differs
 * from it was chosen by the reader or has come from a server.
 */
export function createOwnState(defaults: RootState) {
  let own: Record<string, Members> = { ...defaults };
  return {
    read: () => own as RootState,
    /** A value that the reader had chosen before stays the reader's. */
    fill(before: RootState, after: RootState): void {
      const slices: Record<string, Members> = { ...after };
      for (const [slice, members] of Object.entries(slices)) {
        const earlier: Members = { ...before[slice as keyof RootState] };
        const known = own[slice] ?? {};
        if (members === before[slice as keyof RootState]) continue;
        const filled = Object.entries(members).filter(
          ([field, value]) => !Object.is(value, earlier[field]) && Object.is(earlier[field], known[field]),
        );
        if (filled.length > 0) own = { ...own, [slice]: { ...known, ...Object.fromEntries(filled) } };
      }
    },
  };
}
