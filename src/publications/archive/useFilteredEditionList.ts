import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { selectCurrentEditionState } from '@/config/accessors/currentEdition';
import type { TimePeriod } from '@/config/formats/filterCalendar';
import { useReaction } from '@/download/useReaction';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PoolIssue } from './editionPool';
import { findStoredIssues } from './findStoredIssues';
import { useEditionsFromPool } from './useEditionsFromPool';

/** The option that leaves only what is on the device. */
export const LOADED = 'LOADED';

type StoredIssues = { selectedBy: string; issues: PoolIssue[] };

/** By grid: a screen that opens again shows at once what it showed last. */
const lastStored = new Map<string, StoredIssues>();

type FilteredEditions = {
  /** Unset while they aren't known. */
  issues: PoolIssue[] | undefined;
  isLoading: boolean;
  /** Looks again which issues are on the device. */
  refreshEditionList: () => Promise<void>;
};

/** The issues that a grid's filters leave over. */
export function useFilteredEditionList(
  period: TimePeriod | undefined,
  option: string | undefined,
  gridname: string,
): FilteredEditions {
  const dispatch = useAppDispatch();
  const { issues, selectedBy, isLoading } = useEditionsFromPool(period, gridname);
  const definitions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  const isFocused = useIsFocused();
  // The edition that is being loaded may arrive meanwhile.
  const hasArrived = useAppSelector((state) => selectCurrentEditionState(state)?.infilesystem);
  const [stored, setStored] = useState(() => lastStored.get(gridname));
  const isLoadedOnly = option === LOADED;

  const keep = (found: PoolIssue[]) => {
    const next = { selectedBy, issues: found };
    lastStored.set(gridname, next);
    setStored(next);
  };
  useReaction('look for stored issues', [issues, definitions, isLoadedOnly, isFocused, hasArrived], () => {
    if (!isLoadedOnly || !issues) return undefined;
    let isOver = false;
    void dispatch(findStoredIssues(issues)).then((found) => {
      if (!isOver) keep(found);
    });
    return () => {
      isOver = true;
    };
  });
  const refreshEditionList = async () => {
    if (issues) keep(await dispatch(findStoredIssues(issues)));
  };

  if (!isLoadedOnly) return { issues, isLoading, refreshEditionList };
  const isCurrent = stored?.selectedBy === selectedBy;
  return { issues: isCurrent ? stored.issues : undefined, isLoading, refreshEditionList };
}
