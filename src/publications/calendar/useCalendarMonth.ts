import { useState } from 'react';
import { loadIssueMonth } from '@/backends/loadIssueMonth';
import { selectCurrentEditionState } from '@/config/accessors/currentEdition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { useMoment } from '@/ui/device/useMoment';
import { useToday } from '@/ui/device/useToday';
import { useReaction } from '@/ui/useReaction';
import { latestDay } from './calendarDays';
import type { CalendarDayEntry } from './dayEntry';
import { findDayEntries } from './findDayEntries';
import { clamp, monthOf } from './picker/months';

/** The days of the month on show. Each month loads its issues; those that are known show meanwhile. */
export function useCalendarMonth(mindate: string | undefined, onFailure: () => void) {
  const dispatch = useAppDispatch();
  const edition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  const publicationList = useAppSelector(({ paperData }) => paperData.editions.publicationList);
  const grants = useAppSelector(({ loginReducer }) => loginReducer.purchaselist);
  const freeeditions = useAppSelector(({ paperConfig }) => paperConfig.freeeditions);
  // The edition that is being loaded may arrive while the calendar is open.
  const hasArrived = useAppSelector((state) => selectCurrentEditionState(state)?.infilesystem);
  const isOnline = useNetInfo()?.isInternetReachable === true;
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  const today = useToday();
  const now = useMoment();
  const [month, setMonth] = useState(() => {
    // The day on show may lie beyond the days that the calendar offers.
    const bounds = { first: mindate && monthOf(mindate), last: monthOf(latestDay(today)) };
    return clamp(monthOf(pubday ?? today), bounds);
  });
  const [running, setRunning] = useState(0);
  const [days, setDays] = useState<CalendarDayEntry[]>([]);

  const load = async (wanted: string): Promise<boolean> => {
    if (!edition) return false;
    setRunning((count) => count + 1);
    return dispatch(loadIssueMonth(edition, wanted)).finally(() => setRunning((count) => count - 1));
  };
  const showMonth = (wanted: string) => {
    setMonth(wanted);
    void load(wanted);
  };

  // The list of the latest issues may begin later, and a link may have added a single day.
  useReaction('load the month that opens', [], () => {
    let isOver = false;
    void load(month).then((isAnswered) => {
      if (!isAnswered && !isOver && !publicationList) onFailure();
    });
    return () => {
      isOver = true;
    };
  });

  const reasons = [month, edition, publicationList, grants, freeeditions, isOnline, hasArrived, now];
  useReaction('find the state of the days', reasons, () => {
    if (!edition || !publicationList) return undefined;
    let isOver = false;
    void dispatch(findDayEntries(month, edition, isOnline)).then((found) => {
      if (!isOver) setDays(found);
    });
    return () => {
      isOver = true;
    };
  });

  return { days, isLoading: running > 0, showMonth };
}
