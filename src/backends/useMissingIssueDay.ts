import { useEffect, useRef, useState } from 'react';
import { selectCurrentEdition } from '@/config/accessors/currentEdition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { forgetMissingIssues, leaveMissingDay, loadPublicationListByPubday } from './loadPublicationListByPubday';

const RETRY_DELAY = 10_000;
/** From then on the delay no longer doubles. */
const SLOWEST_ATTEMPT = 6;

/** Loads the issue day on show when the list lacks it. After a failure it tries again, ever later. Mounted once. */
export function useMissingIssueDay(): void {
  const dispatch = useAppDispatch();
  const isInternetReachable = useNetInfo()?.isInternetReachable ?? null;
  const isMissing = useAppSelector((state) => selectCurrentEdition(state) === undefined);
  const pubday = useAppSelector((state) => state.session.publicationDay);
  const mainEdition = useAppSelector((state) => state.settingsReducer.mainEdition);
  const publicationList = useAppSelector((state) => state.paperData.editions.publicationList);
  const [attempt, setAttempt] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  useEffect(() => {
    if (isInternetReachable !== true) forgetMissingIssues();
  }, [isInternetReachable]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another list that lacks the day is a new reason to ask
  useEffect(() => {
    if (!isMissing || !pubday || !mainEdition) return undefined;
    clearTimeout(timer.current);
    const load = async () => {
      if (await dispatch(loadPublicationListByPubday({ isInternetReachable }, mainEdition, pubday))) {
        setAttempt(0);
        dispatch(leaveMissingDay(mainEdition, pubday));
      } else {
        const delay = RETRY_DELAY * 2 ** Math.min(attempt, SLOWEST_ATTEMPT);
        timer.current = setTimeout(() => setAttempt(attempt + 1), delay);
      }
    };
    // With another main edition, another day may be about to go on show.
    const start = setTimeout(load);
    return () => clearTimeout(start);
  }, [dispatch, isInternetReachable, isMissing, pubday, mainEdition, publicationList, attempt]);
}
