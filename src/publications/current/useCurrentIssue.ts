import { useState } from 'react';
import { useCurrentEdition, useCurrentEditionLog } from '@/config/accessors/currentEdition';
import { useIsEditionOpen } from '@/download/openEditions';
import { deepEqual } from '@/foundation/deepEqual';
import type { IssuedEdition } from '@/foundation/records/edition';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useReaction } from '@/ui/useReaction';
import { chooseIssueDay } from './chooseIssueDay';
import { queueShownEdition } from './queueShownEdition';

/** The last current edition that there was; an equal record is no new one. */
function useLastEdition(): IssuedEdition | undefined {
  const current = useCurrentEdition();
  const [last, setLast] = useState(current);
  const isNew = current !== undefined && !deepEqual(current, last);
  if (isNew) setLast(current);
  return isNew ? current : last;
}

/**
 * The main edition's issue of the day on show, which is its newest unless the reader wants another. Has the issue
 * loaded.
 */
export function useCurrentIssue(): IssuedEdition | undefined {
  const dispatch = useAppDispatch();
  const edition = useLastEdition();
  const mainEdition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  const calendar = useAppSelector(({ paperData }) => paperData.editions);
  useCurrentEditionLog('GridPublication');

  useReaction('have the edition loaded', [edition], () => {
    if (edition) dispatch(queueShownEdition(edition));
  });

  useReaction('choose the issue day', [calendar, mainEdition, useIsEditionOpen()], () => {
    dispatch(chooseIssueDay());
  });
  return edition;
}
