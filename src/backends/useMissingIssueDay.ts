import { useCallback, useEffect, useRef, useState } from 'react';
import { useLoadMissingIssueDay } from '@/config/accessors/currentEdition';
import type { EditionDefinition } from '@/foundation/records/edition';
import { useAppDispatch } from '@/store/hooks';
import { useNetInfo } from '@/ui/device/NetInfoProvider';
import { loadPublicationListByPubday } from './loadPublicationListByPubday';

const RETRY_DELAY = 10_000;
const MAX_RETRIES = 5;

/** Loads the issue day on show when the list lacks it. After a failure it tries again, ever later. Mounted once. */
export function useMissingIssueDay(): void {
  const dispatch = useAppDispatch();
  const isInternetReachable = useNetInfo()?.isInternetReachable ?? null;
  const [attempt, setAttempt] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const load = useCallback(
    async (edition: EditionDefinition, pubday: string) => {
      clearTimeout(timer.current);
      const isSettled = await dispatch(loadPublicationListByPubday({ isInternetReachable }, edition, pubday));
      if (isSettled) setAttempt(0);
      else if (attempt < MAX_RETRIES) {
        timer.current = setTimeout(() => setAttempt(attempt + 1), RETRY_DELAY * 2 ** attempt);
      }
    },
    [dispatch, isInternetReachable, attempt],
  );
  useLoadMissingIssueDay(load);
}
