import { useState } from 'react';
import { useServerAccess } from '@/backends/useServerAccess';
import { getEditionInfo } from '@/config/accessors/editionInfo';
import { useIsEditionOpen } from '@/download/openEditions';
import { deepEqual } from '@/foundation/deepEqual';
import type { EditionDefinition, IssuedEdition } from '@/foundation/records/edition';
import { askUntilAnswered } from '@/foundation/retryPause';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setPublicationDay } from '@/store/setPublicationDay';
import { useReaction } from '@/ui/useReaction';
import { choosePubday } from '../current/pubdayRule';
import { loadFavouriteIssues } from './loadFavouriteIssues';

export type FavouriteIssue = EditionDefinition & IssuedEdition;

/**
 * The favourites' issues of the day on show; those of the day before while none of them came out on it. Keeps the day on
 * the first favourite's newest issue, unless the reader wants another.
 */
export function useFavEditionList(): FavouriteIssue[] {
  const dispatch = useAppDispatch();
  const access = useServerAccess();
  const favourites = useAppSelector(({ favEditionListReducer }) => favEditionListReducer.favoriteEditionList) ?? [];
  const { editions: calendar, latestPubday } = useAppSelector(({ paperData }) => paperData);
  const pubday = useAppSelector(({ session }) => session.publicationDay);
  const names = favourites.map(({ name }) => name).join('/');

  const isReading = useIsEditionOpen();
  useReaction('keep to the newest day', [calendar, names, isReading], () => {
    const [first] = favourites;
    const step = choosePubday({ calendar, mainEdition: first, pubday, latestPubday, isReading });
    if ((step.kind === 'follow' || step.kind === 'leave day') && step.day !== pubday) {
      dispatch(setPublicationDay(step.day, false));
    }
  });

  useReaction('load the issues', [names, access], () => {
    if (access === undefined || favourites.length === 0) return undefined;
    return askUntilAnswered(() => dispatch(loadFavouriteIssues(favourites)));
  });

  const issues = favourites.flatMap((favourite) => {
    const issue = getEditionInfo(calendar.publicationList, favourite.name, pubday);
    return issue ? [{ ...favourite, ...issue, name: favourite.name }] : [];
  });
  const [last, setLast] = useState(issues);
  const isNew = issues.length > 0 && !deepEqual(issues, last);
  if (isNew) setLast(issues);
  return isNew ? issues : last;
}
