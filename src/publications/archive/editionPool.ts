import { addDays, countFrom } from '@/backends/search/searchedDays';
import type { TimePeriod } from '@/config/formats/cells/filterCalendar';
import type { EditionDefinition, EditionInfo, PubdayEntry } from '@/foundation/records/edition';

/** An edition as it came out on a day. */
export type PoolIssue = { pubday: string; edition: EditionInfo };

/** The issues of the selected editions in a period, newest day first, those of a day in the order of the selection. */
export function computePool(
  publicationList: readonly PubdayEntry[],
  selection: readonly Pick<EditionDefinition, 'name'>[],
  period: Partial<TimePeriod> | undefined,
  today: string,
): PoolIssue[] {
  if (period?.begin === undefined || period.end === undefined) return [];
  const { begin, end } = countFrom(today, period);
  const first = addDays(today, begin);
  const last = addDays(today, end);
  const days: PoolIssue[][] = [];
  for (const { pubday, edition: editions } of publicationList) {
    if (pubday < first || pubday > last) continue;
    const issues = selection.flatMap(({ name }) => {
      const edition = editions?.find(({ id }) => id === name);
      return edition ? [{ pubday, edition }] : [];
    });
    if (issues.length > 0) days.push(issues);
  }
  // Issues are out until tomorrow at most, however far the period reaches.
  return days.slice(0, Math.max(2 - begin, 0)).flat();
}
