/*
 * Combines the stored favourites, the calendar and the issue day into the tiles to show, and has
 * missing issues loaded. Loaded issues don't come back through the request: they go into the
 * store's calendar, which reaches the choice through the moment. The last result is kept in state,
 * both to give the same array while nothing changes and to let tiles stay on a day without issues.
 */
import { useState } from 'react';
import { useServerAccess } from '@/backends/useServerAccess';
import { getConfigEdition } from '@/config/accessors/configEdition';
import { deepEqual } from '@/foundation/deepEqual';
import { askUntilAnswered } from '@/foundation/retryPause';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useReaction } from '@/ui/useReaction';
import { chooseFavouriteIssues, type FavouriteIssue } from '../current/pubdayRule';
import { useIssueDay } from '../current/useIssueDay';
import { loadFavouriteIssues } from './loadFavouriteIssues';

type FavouriteIssues = {
  issues: FavouriteIssue[];
  /** The server has told all of them. */
  areKnown: boolean;
};

/** The issues of the favourites to show side by side. */
export function useFavEditionList(): FavouriteIssues {
  const dispatch = useAppDispatch();
  const access = useServerAccess();
  const editions = useAppSelector(({ paperConfig }) => paperConfig.editions);
  const stored = useAppSelector(({ favEditionListReducer }) => favEditionListReducer.favoriteEditionList) ?? [];
  // One string stands for the whole list. It compares by value, whereas `favourites` is a new
  // array on each render and would start the loading anew.
  const names = stored.map(({ name }) => name).join('/');
  // Publishers may have changed an edition since the reader has chosen it.
  const favourites = stored.map((favourite) => getConfigEdition(editions, favourite.name) ?? favourite);
  const moment = useIssueDay();

  const [answered, setAnswered] = useState<string>();
  useReaction('load the issues', [names, access], () => {
    if (access === undefined || favourites.length === 0) return undefined;
    return askUntilAnswered(async () => {
      const isAnswered = await dispatch(loadFavouriteIssues(favourites));
      // The names that were asked for are kept, not a mere true. After an answer for 'a/b', adding
      // c makes the names 'a/b/c', and the issues count as unknown until the next answer.
      if (isAnswered) setAnswered(names);
      return isAnswered;
    });
  });

  const [last, setLast] = useState<FavouriteIssue[]>([]);
  const issues = chooseFavouriteIssues(moment, favourites, last);
  // State is set during rendering here, which ends only because an equal result sets nothing.
  // Comparing by identity would loop, as the choice builds a new array each time.
  const isNew = !deepEqual(issues, last);
  if (isNew) setLast(issues);
  return { issues: isNew ? issues : last, areKnown: answered === names };
}
