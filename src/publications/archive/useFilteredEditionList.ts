import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { selectCurrentEditionState } from '@/config/accessors/currentEdition';
import type { TimePeriod } from '@/config/formats/cells/filterCalendar';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useMoment } from '@/ui/device/useMoment';
import { useReaction } from '@/ui/useReaction';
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
  /** The server didn't answer. It is asked again. */
  hasFailed: boolean;
  /** Looks again which issues are on the device. */
  refreshEditionList: () => void;
};

/** The issues that a grid's filters leave over. */
export function useFilteredEditionList(
  period: TimePeriod | undefined,
  option: string | undefined,
  gridname: string,
): FilteredEditions {
  const dispatch = useAppDispatch();
  const { issues, selectedBy, ...request } = useEditionsFromPool(period, gridname);
  const definitions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  const isFocused = useIsFocused();
  // The edition that is being loaded may arrive meanwhile.
  const hasArrived = useAppSelector((state) => selectCurrentEditionState(state)?.infilesystem);
  const [stored, setStored] = useState(() => lastStored.get(gridname));
  const isLoadedOnly = option === LOADED;

  // Tiles have a button of their own that takes an edition away.
  const removed = useAppSelector(
    ({ editionlist }) =>
      stored?.issues.filter(({ edition }) => editionlist.data[edition.uuid]?.infilesystem === false).length,
  );
  const [looks, setLooks] = useState(0);
  const refreshEditionList = () => setLooks((count) => count + 1);

  const reasons = [issues, definitions, isLoadedOnly, isFocused, hasArrived, removed, looks, useMoment()];
  useReaction('look for stored issues', reasons, () => {
    if (!isLoadedOnly || !issues) return undefined;
    let isOver = false;
    void dispatch(findStoredIssues(issues)).then((found) => {
      if (isOver) return;
      const next = { selectedBy, issues: found };
      lastStored.set(gridname, next);
      setStored(next);
    });
    return () => {
      isOver = true;
    };
  });

  if (!isLoadedOnly) return { issues, ...request, refreshEditionList };
  const isCurrent = stored?.selectedBy === selectedBy;
  return { issues: isCurrent ? stored.issues : undefined, ...request, refreshEditionList };
}
