import { useState } from 'react';
import { getFirstEdition } from '@/config/accessors/configEdition';
import { useCurrentEdition, useCurrentEditionLog } from '@/config/accessors/currentEdition';
import { useReaction } from '@/download/useReaction';
import { deepEqual } from '@/foundation/deepEqual';
import type { IssuedEdition } from '@/foundation/records/edition';
import { batch } from '@/store/batch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPublicationDay } from '@/store/setPublicationDay';
import { setPublicationDayDeepLink } from '@/store/slices/session';
import { openLinkedDay } from '../links/openLinkedDay';
import { chooseMainEdition } from './chooseMainEdition';
import { choosePubday } from './pubdayRule';
import { queueShownEdition } from './queueShownEdition';

/** Links come with the start, when the issue list may still be on its way. */
const LINK_DELAY = 1200;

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
  const { editions: calendar, latestPubday } = useAppSelector(({ paperData }) => paperData);
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  const linkedDay = useAppSelector(({ session }) => session.publicationDayDeepLink);
  useCurrentEditionLog('GridPublication');

  useReaction('have the edition loaded', [edition], () => {
    if (edition) dispatch(queueShownEdition(edition));
  });

  useReaction('choose an edition that exists', [editions, mainEdition], () => {
    const first = getFirstEdition(editions);
    if (first && !editions.some(({ name }) => name === mainEdition?.name)) dispatch(chooseMainEdition(first));
  });

  useReaction('choose the issue day', [calendar, mainEdition, linkedDay], () => {
    const step = choosePubday({ calendar, mainEdition, pubday, latestPubday, linkedDay });
    if (step.kind === 'open link') {
      const timer = setTimeout(() => void dispatch(openLinkedDay()), LINK_DELAY);
      return () => clearTimeout(timer);
    }
    batch(() => {
      if (step.kind !== 'nothing' && step.day !== pubday) dispatch(setPublicationDay(step.day, step.kind !== 'follow'));
      if (step.kind === 'leave day' && step.endsLink) dispatch(setPublicationDayDeepLink());
    });
    return undefined;
  });
  return edition;
}
