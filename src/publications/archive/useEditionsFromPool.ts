import { useMemo, useState } from 'react';
import { countFrom } from '@/backends/search/searchedDays';
import { useServerAccess } from '@/backends/useServerAccess';
import type { TimePeriod } from '@/config/formats/cells/filterCalendar';
import { askUntilAnswered } from '@/foundation/retryPause';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useToday } from '@/ui/device/useToday';
import { useReaction } from '@/ui/useReaction';
import { useSelectedEditions } from '../filters/useSelectedEditions';
import { computePool, type PoolIssue } from './editionPool';
import { loadPeriod } from './loadPeriod';

export type EditionPool = {
  /** Unset before the first issue list. */
  issues: PoolIssue[] | undefined;
  /** Names what the issues were selected by. */
  selectedBy: string;
  isLoading: boolean;
  /** The server didn't answer. It is asked again. */
  hasFailed: boolean;
};

/**
 * The issues that a grid selects by editions and period. They are those that the calendar has; the server is asked for
 * the others, which come in through the calendar.
 */
export function useEditionsFromPool(period: TimePeriod | undefined, gridname: string): EditionPool {
  const dispatch = useAppDispatch();
  const selection = useSelectedEditions(gridname);
  const publicationList = useAppSelector(({ paperData }) => paperData.editions.publicationList);
  const access = useServerAccess();
  const today = useToday();
  const [running, setRunning] = useState(0);
  const { begin, end, startDate = begin, endDate = end } = period ?? {};
  const selectedBy = [startDate, endDate, ...(selection?.map(({ name }) => name) ?? [])].join('/');

  const [hasFailed, setHasFailed] = useState(false);
  useReaction('ask for the period', [selectedBy, access, today], () => {
    setHasFailed(false);
    if (access === undefined || !selection?.length || begin === undefined || end === undefined) return undefined;
    return askUntilAnswered(async (isOver) => {
      setRunning((count) => count + 1);
      const days = countFrom(today, period);
      const isAnswered = await dispatch(loadPeriod(selection, days.begin, days.end));
      setRunning((count) => count - 1);
      if (!isOver()) setHasFailed(!isAnswered);
      return isAnswered;
    });
  });

  // Kept by hand: the compiler keeps nothing that a later hook depends on, and the list may hold many years.
  const issues = useMemo(
    () => (publicationList && selection ? computePool(publicationList, selection, period, today) : undefined),
    [publicationList, selection, period, today],
  );
  return { issues, selectedBy, isLoading: running > 0, hasFailed };
}
