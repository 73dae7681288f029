import { useState } from 'react';
import { getFirstEdition } from '@/config/accessors/configEdition';
import { useCurrentEdition, useCurrentEditionLog } from '@/config/accessors/currentEdition';
import { useIsEditionOpen } from '@/download/openEditions';
import { deepEqual } from '@/foundation/deepEqual';
import type { IssuedEdition } from '@/foundation/records/edition';
import { chooseMainEdition } from '@/store/chooseMainEdition';
import { fillIn } from '@/store/fillIn';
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
 * The main edition's issue of the day on show. Keeps both chosen: an edition that exists, and its newest day unless the
 * reader wants another. Has the issue loaded.
 */
export function useCurrentIssue(): IssuedEdition | undefined {
  const dispatch = useAppDispatch();
  const edition = useLastEdition();
  const editions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  const mainEdition = useAppSelector(({ settingsReducer }) => settingsReducer.mainEdition);
  const calendar = useAppSelector(({ paperData }) => paperData.editions);
  useCurrentEditionLog('GridPublication');

  useReaction('have the edition loaded', [edition], () => {
    if (edition) dispatch(queueShownEdition(edition));
  });

  useReaction('choose an edition that exists', [editions, mainEdition], () => {
    const first = getFirstEdition(editions);
    if (first && !editions.some(({ name }) => name === mainEdition?.name)) {
      fillIn(() => dispatch(chooseMainEdition(first)));
    }
  });

  useReaction('choose the issue day', [calendar, mainEdition, useIsEditionOpen()], () => {
    dispatch(chooseIssueDay());
  });
  return edition;
}
