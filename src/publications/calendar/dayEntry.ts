import type { IssuedEdition } from '@/foundation/records/edition';

/** What a reader can do with the issue of a day; "disabled" when there is none to choose. */
export type DayAccess = 'disabled' | 'loaded' | 'allowed' | 'available';

/** A day of the issue calendar. */
export type CalendarDayEntry = {
  /** "YYYY-MM-DD". */
  formatted: string;
  access: DayAccess;
  /** The main edition's issue. */
  issue: IssuedEdition | undefined;
};
