import type { EditionInfo } from '@/foundation/records/edition';

/** What a reader can do with the issue of a day; "disabled" when there is none to choose. */
export type DayAccess = 'disabled' | 'loaded' | 'allowed' | 'available';

/** A day of the issue calendar, with the main edition's issue when there is one. */
export type CalendarDayEntry = Partial<EditionInfo> & {
  /** "YYYY-MM-DD". */
  formatted: string;
  access: DayAccess;
};
